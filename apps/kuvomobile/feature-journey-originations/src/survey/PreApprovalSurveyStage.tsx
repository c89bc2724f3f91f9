import { valibotResolver } from '@hookform/resolvers/valibot'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { CardSkeleton, RetryNotice } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormStage } from '../layout/FormStage'
import { CurrencyInput } from './CurrencyInput'
import { InstallmentBoxes } from './InstallmentBoxes'
import { SelectController } from './SelectController'
import { defaultValues, schema } from './schema'
import { usePreapprovalSurvey } from './usePreapprovalSurvey'

/** More than this many are a list to choose from. */
const MOST_BOXES = 6

export function PreApprovalSurveyStage() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'survey' })
  const { setAmount } = use(OriginationContext)
  const { control, handleSubmit, setValue } = useForm({ defaultValues, resolver: valibotResolver(schema(t)) as never })
  const { amount, monthlyPayment } = useWatch({ control })
  const { getMonthlyPaymentAmounts: plans, updatePreapprovalSurvey } = usePreapprovalSurvey(Number(amount))
  const items = plans.data?.installments ?? []
  const submit = handleSubmit((survey) => {
    setAmount(String(survey.amount))
    updatePreapprovalSurvey.mutate(Number(survey.amount))
  })
  const styles = useStyles()
  const choose = { control, name: 'monthlyPayment', label: t('plans.title') } as const
  return (
    <FormStage
      title={t('title')}
      description={t('description')}
      sending={updatePreapprovalSurvey}
      turnedDown={t('form.amount.error')}
      onSubmit={submit}
    >
      <CurrencyInput control={control} name="amount" label={t('form.amount.label')} />
      {Number(amount) > 0 && (
        <View style={styles.plans}>
          <Text.Title variant="subsection">{t('plans.title')}</Text.Title>
          <Text.Body>{t('plans.description')}</Text.Body>
          {plans.isPending && <CardSkeleton />}
          {plans.isError && <RetryNotice onRetry={plans.refetch} />}
          {items.length > MOST_BOXES ? (
            <SelectController {...choose} items={items} placeholder={t('plans.placeholder')} />
          ) : (
            <InstallmentBoxes
              label={t('plans.title')}
              items={items}
              value={monthlyPayment}
              onValueChange={(value) => setValue('monthlyPayment', value)}
            />
          )}
        </View>
      )}
    </FormStage>
  )
}

const useStyles = makeStyles((theme) => ({ plans: { gap: theme.Spacing12 } }))
