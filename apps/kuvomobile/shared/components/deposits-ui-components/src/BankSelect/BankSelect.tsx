/*
 * Connects a searchable select to a field of a react-hook-form form and fills it with banks. The
 * form holds the chosen value, and the component only translates between it and what the select
 * expects, which is strings and an image for each item.
 */
import { Select, type SelectProps } from '@kuvo/ui-kit'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { BankIconImage } from '../marks/methodImages'

export interface Bank {
  label: string
  value: string | number
  /** An address, or a picture; without either the bank gets a plain icon. */
  logoUrl?: string | number | { uri: string } | null
}

interface BankSelectProps<Values extends FieldValues> extends Pick<SelectProps, 'placeholder' | 'disabled' | 'testID'> {
  control: Control<Values>
  name: FieldPath<Values>
  banks: readonly Bank[]
  isLoading?: boolean
}

/** A form's field for a bank, found by its name. */
export function BankSelect<Values extends FieldValues>({
  control,
  name,
  banks,
  isLoading = false,
  disabled = false,
  placeholder,
  testID,
}: BankSelectProps<Values>) {
  // Values are compared as strings: a form value of 12 finds the bank whose value is 12 or '12'.
  // An unset or empty field becomes null, meaning no choice. While the banks load the field is
  // disabled, whatever the disabled prop says.
  const { field } = useController({ control, name })
  return (
    <Select
      items={banks.map(({ label, value, logoUrl }) => ({
        label,
        value: String(value),
        image: logoUrl || BankIconImage,
      }))}
      value={field.value ? String(field.value) : null}
      onValueChange={field.onChange}
      onBlur={field.onBlur}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      searchable
      disabled={disabled || isLoading}
      testID={testID}
    />
  )
}
