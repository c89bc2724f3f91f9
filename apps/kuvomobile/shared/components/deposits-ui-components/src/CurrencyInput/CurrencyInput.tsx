/*
 * Connects a large amount input to a form field. The form field supplies the number and its
 * setter, and the amount hook translates between that number and the text in the input. The
 * currency sign is drawn as a separate text, so it is never part of what is typed.
 */
import { FormField, type FormFieldProps, useAmountField } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { BaseTextInput } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import type { FieldPath, FieldValues } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export const MAX_CURRENCY_INPUT_LENGTH = 17
export const MAX_DECIMAL_DIGITS = 2

interface CurrencyInputProps<Values extends FieldValues>
  extends Pick<FormFieldProps<Values, FieldPath<Values>>, 'control' | 'name' | 'error' | 'hint'>,
    Omit<ComponentProps<typeof BaseTextInput>, 'value' | 'onChangeText' | 'onChange' | 'ref' | 'style'> {
  /** For screen readers: the page's title asks already. */
  label?: string
  /**
   * Chooses both the keyboard and the number of cents that are accepted.
   */
  allowDecimals?: boolean
}

/** The only field of its page: how much. The form holds a number, and 0 while nothing is typed. */
export function CurrencyInput<Values extends FieldValues>({
  control,
  name,
  error,
  hint,
  label,
  allowDecimals = false,
  ...rest
}: CurrencyInputProps<Values>) {
  const { t } = useTranslation('deposits-ui-components')
  // The status is taken out so that it doesn't reach the native input. The caller's props come
  // after those of the form field and win over them.
  return (
    <FormField
      control={control}
      name={name}
      label={label ?? t('amount')}
      isLabelHidden
      error={error}
      hint={hint}
      returnKeyType="done"
    >
      {({ value, onValueChange, status: _, ...field }) => (
        <AmountLine {...field} {...rest} amount={value} onAmount={onValueChange} allowDecimals={allowDecimals} />
      )}
    </FormField>
  )
}

interface AmountLineProps extends ComponentProps<typeof BaseTextInput> {
  /**
   * While this is 0 the sign is drawn weaker, in step with the placeholder.
   */
  amount: number
  onAmount: (amount: number) => void
  allowDecimals: boolean
}

function AmountLine({ amount, onAmount, allowDecimals, ...rest }: AmountLineProps) {
  const styles = useStyles()
  // The empty sign keeps the hook from adding one to the text, as the line draws its own. Without
  // decimals, no cents are accepted.
  const field = useAmountField(amount, onAmount, { sign: '', mostCents: allowDecimals ? MAX_DECIMAL_DIGITS : 0 })
  // The order of the spreads matters: callers can change the keyboard, placeholder and length, but
  // what the amount hook returns comes later and overrides them, and the style is fixed.
  return (
    <View style={styles.line}>
      <Text.Title intensity={amount ? 'strong' : 'weaker'} style={styles.sign}>
        $
      </Text.Title>
      <BaseTextInput
        keyboardType={allowDecimals ? 'decimal-pad' : 'number-pad'}
        placeholder="0"
        maxLength={MAX_CURRENCY_INPUT_LENGTH}
        {...rest}
        {...field}
        style={styles.amount}
      />
    </View>
  )
}

/**
 * The input fills the rest of the line, and its zero minimum width lets it shrink beside the sign
 * instead of pushing past the edge.
 */
const useStyles = makeStyles(({ spacing, uiKit: { fontFamily, fontWeight } }) => ({
  line: { width: '100%', height: 80, flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  // Level with the digits' top.
  sign: { fontSize: 24, lineHeight: 24, fontWeight: fontWeight.bold, marginBottom: 12 },
  amount: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontFamily: fontFamily.outfit,
    fontSize: 40,
    fontWeight: fontWeight.bold,
    letterSpacing: 0,
  },
}))
