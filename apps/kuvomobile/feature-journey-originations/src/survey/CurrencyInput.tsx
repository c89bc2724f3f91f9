import { customFormatterAmount, formatToNumber } from '@kuvo/currency-util-format'
import { Form } from '@kuvo/ui-components-mobile'
import { Input } from '@kuvo/ui-kit'
import { useState } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

interface CurrencyInputProps<Values extends FieldValues> {
  control: Control<Values>
  name: FieldPath<Values>
  label: string
}

export function CurrencyInput<Values extends FieldValues>({ control, name, label }: CurrencyInputProps<Values>) {
  const { field, fieldState } = useController({ control, name })
  const [text, setText] = useState('$ 0')
  return (
    <Form.FormItem>
      <Form.FormLabel>{label}</Form.FormLabel>
      <Input
        ref={field.ref}
        accessibilityLabel={label}
        accessibilityHint={fieldState.error?.message}
        keyboardType="numeric"
        selectTextOnFocus
        value={text}
        onChangeText={(typed) => {
          const amount = formatToNumber(typed)
          const digits = customFormatterAmount(String(amount))
          setText(digits && `$ ${digits}`)
          field.onChange(amount)
        }}
        onBlur={field.onBlur}
        status={fieldState.error ? 'error' : null}
      />
      <Form.FormMessage>{fieldState.error?.message}</Form.FormMessage>
    </Form.FormItem>
  )
}
