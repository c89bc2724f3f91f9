import { Form } from '@kuvo/ui-components-mobile'
import { Input, type InputProps } from '@kuvo/ui-kit'
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { useAmountField } from './useAmountField'

export interface CurrencyInputProps<Values extends FieldValues = FieldValues>
  extends Omit<InputProps, 'label' | 'helper' | 'status' | 'value' | 'ref'> {
  control: UseControllerProps<Values>['control']
  name: FieldPath<Values>
  label: string
  hint?: string
  error?: string
}

/** A form's field for pesos: the form holds a number, the person reads “$ 100.000”. */
export function CurrencyInput<Values extends FieldValues>({
  control,
  name,
  label,
  disabled,
  hint,
  error,
  ...rest
}: CurrencyInputProps<Values>) {
  const { ref, value, onChange, onBlur } = useController({ control, name }).field
  const amount = useAmountField(value, onChange)
  return (
    <Form.FormItem>
      <Form.FormLabel>{label}</Form.FormLabel>
      {/* The input draws the frame, so that its ring and its colours agree. */}
      <Form.FormControl style={styles.bare}>
        <Input
          accessibilityLabel={label}
          {...rest}
          ref={ref}
          onBlur={onBlur}
          keyboardType="numeric"
          {...amount}
          status={error ? 'error' : undefined}
          disabled={disabled}
        />
      </Form.FormControl>
      {error ? <Form.FormMessage>{error}</Form.FormMessage> : null}
      {hint ? <Form.FormMessage color="neutral">{hint}</Form.FormMessage> : null}
    </Form.FormItem>
  )
}

const styles = StyleSheet.create({ bare: { borderWidth: 0 } })
