import { useAmountField } from '@kuvo/ui-components'
import { Input, InputLabel } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useRepayment } from '../flow/RepaymentContext'

export const TextInput = (props: ComponentProps<typeof Input>) => (
  <Input keyboardType="numeric" maxLength={20} {...props} />
)

/** For the amount that a person types. */
export function OtherAmountField() {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'repayment.amount-selection.options.other-value',
  })
  const { amount, setAmount } = useRepayment()
  const field = useAmountField(amount, setAmount)
  return (
    <View style={useStyles().field}>
      <InputLabel>{t('field')}</InputLabel>
      <TextInput accessibilityLabel={t('field')} placeholder="$ 0" autoFocus {...field} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ field: { gap: theme.Spacing8, marginTop: theme.Spacing24 } }))
