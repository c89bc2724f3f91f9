import { FormField, useAmountField } from '@kuvo/ui-components'
import { BottomSheetInput, Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useBusy } from './CommentStep'
import { ReportProblemHeader } from './ReportProblemHeader'
import type { StepProps } from './reportForm'
import { ReportProblemStep as Field } from './transformReportData'

/** Who sells it for less, and for how much. */
export function LowerPriceFoundStep({ form, goToNext, goToPrevious, onCloseModal }: StepProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'report-problem' })
  const styles = useStyles()
  const { isBusy, run } = useBusy(goToNext)
  const { control } = form
  const price = useController({ control, name: Field.COMPETITOR_LOWER_PRICE_ACTUAL_VALUE }).field
  const amount = useAmountField(price.value, price.onChange)
  return (
    <View style={styles.step}>
      <ReportProblemHeader
        title={t('steps.lower-price-found.title')}
        subtitle={t('steps.lower-price-found.subtitle')}
        onClose={onCloseModal}
        onBack={goToPrevious}
      />
      <FormField control={control} name={Field.COMPETITOR_LOWER_PRICE_NAME} label={t('steps.lower-price-found.store')}>
        {({ onValueChange, value, ...field }) => (
          <BottomSheetInput {...field} value={value ?? ''} onChangeText={onValueChange} />
        )}
      </FormField>
      <FormField
        control={control}
        name={Field.COMPETITOR_LOWER_PRICE_ACTUAL_VALUE}
        label={t('steps.lower-price-found.price')}
        returnKeyType="done"
      >
        {({ onValueChange: _, value: __, ...field }) => (
          <BottomSheetInput {...field} keyboardType="numeric" {...amount} />
        )}
      </FormField>
      <Button.Primary isFullWidth isLoading={isBusy} onPress={run}>
        {t('buttons.next')}
      </Button.Primary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ step: { gap: theme.Spacing16 } }))
