import { formatCurrency } from '@kuvo/currency-util-format'
import { BreBLogo, CurrencyInputV2 } from '@kuvo/deposits-ui-components'
import { useDepositsAccount } from '@kuvo/shared-state'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { FeatureModuleCashFlowCashInRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useFormState, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Hooks } from '../../data/Hooks'
import { useHasKey } from '../../data/useHasKey'
import { useCashInContext } from '../../flow/CashInContext'
import { MOST_BY_BRE_B } from '../../flow/constants'
import { Layout } from '../../layout/Layout'
import { textOf } from '../textOf'

function useCashInAmountBreB() {
  const { form } = useCashInContext()
  const { accountId } = useDepositsAccount()
  const { mutate, isPending, isError } = Hooks.useCreateBreBQr()
  const hasKey = useHasKey()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()

  async function handleSubmit() {
    if (!(await form.trigger('amount', { shouldFocus: true }))) return
    const { amount, description } = form.getValues()
    // The last code asks for another amount.
    form.setValue('qrCodeImageContent', undefined)
    mutate(
      { accountId, amount: amount || undefined, description },
      {
        onSuccess: ({ qrCodeImageContent }) => {
          if (!isInSight()) return
          form.setValue('qrCodeImageContent', qrCodeImageContent)
          navigation.navigate(Routes.CASH_IN_BRE_B_SHARE_QR)
        },
        // The key may be gone since the step before.
        onError: () =>
          hasKey({ anew: true }).then(
            (isThere) => {
              if (!isThere && isInSight()) navigation.navigate(Routes.CASH_IN_BRE_B_NO_REGISTERED_KEYS)
            },
            () => {},
          ),
      },
    )
  }
  return { handleSubmit, isPending, isError }
}

export function CashInAmountBreB() {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.screens.bre-b-amount' })
  const { control } = useCashInContext().form
  const { handleSubmit, isPending, isError } = useCashInAmountBreB()
  const { errors } = useFormState({ control, name: 'amount' })
  const amount = useWatch({ control, name: 'amount' })
  const most = formatCurrency(MOST_BY_BRE_B)
  return (
    <Layout.Wrapper>
      <Layout.StepHeader title={<BreBLogo />} />
      <Layout.Body>
        <View style={styles.words}>
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large">{t('description')}</Text.Body>
        </View>
        <CurrencyInputV2
          control={control}
          name="amount"
          autoFocus
          editable={!isPending}
          error={textOf(errors.amount, { 'breb-max-error': t('form.errors.breb-max-error', { most }) })}
        />
      </Layout.Body>
      <Layout.Footer>
        <Form.FormMessage>{isError && t('failed')}</Form.FormMessage>
        <Button.Primary isFullWidth isLoading={isPending} onPress={() => void handleSubmit()}>
          {amount ? t('form.submit-label', { amount: formatCurrency(amount) }) : t('form.submit-no-value')}
        </Button.Primary>
      </Layout.Footer>
    </Layout.Wrapper>
  )
}

const styles = StyleSheet.create({ words: { gap: 8 } })
