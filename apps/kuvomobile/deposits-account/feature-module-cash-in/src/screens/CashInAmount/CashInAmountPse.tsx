import { formatCurrency } from '@kuvo/currency-util-format'
import { CurrencyInputV2 } from '@kuvo/deposits-ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashInRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFormState } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useCashInContext } from '../../flow/CashInContext'
import { MOST_BY_PSE } from '../../flow/constants'
import { Layout } from '../../layout/Layout'
import { textOf } from '../textOf'

function useCashInAmountPse() {
  const { form } = useCashInContext()
  const navigation = useKuvoNavigation()
  return { form, handleSubmit: () => navigation.navigate(Routes.CASH_IN_PSE) }
}

export function CashInAmountPse() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.amount' })
  const { form, handleSubmit } = useCashInAmountPse()
  const { dirtyFields, errors } = useFormState({ control: form.control, name: 'amount' })
  const most = formatCurrency(MOST_BY_PSE)
  return (
    <Layout.Wrapper>
      <Layout.StepHeader />
      <Layout.Body>
        <View style={styles.words}>
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large">{t('form.label', { most })}</Text.Body>
        </View>
        <CurrencyInputV2
          control={form.control}
          name="amount"
          autoFocus
          error={textOf(errors.amount, {
            'min-error': t('form.errors.min-error'),
            'max-error': t('form.errors.max-error', { most }),
          })}
        />
      </Layout.Body>
      <Layout.Footer>
        <Button.Primary isFullWidth disabled={!dirtyFields.amount || Boolean(errors.amount)} onPress={handleSubmit}>
          {t('form.submit-label')}
        </Button.Primary>
      </Layout.Footer>
    </Layout.Wrapper>
  )
}

const styles = StyleSheet.create({ words: { gap: 8 } })
