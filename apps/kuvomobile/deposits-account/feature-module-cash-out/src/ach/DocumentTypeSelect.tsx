import { Select } from '@kuvo/ui-kit'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { useDocumentTypes } from '../banks/banks'

interface DocumentTypeSelectProps<Values extends FieldValues> {
  control: Control<Values>
  name: FieldPath<Values>
  label?: string
  placeholder?: string
  disabled?: boolean
}

/** A form's field for the kind of an identity document. */
export function DocumentTypeSelect<Values extends FieldValues>({
  control,
  name,
  label,
  placeholder,
  disabled = false,
}: DocumentTypeSelectProps<Values>) {
  const { field } = useController({ control, name })
  const { data = [], isLoading } = useDocumentTypes()
  return (
    <Select
      items={data}
      value={field.value ? String(field.value) : null}
      onValueChange={(value) => value && field.onChange(value)}
      onBlur={field.onBlur}
      label={label}
      placeholder={placeholder}
      accessibilityLabel={label ?? placeholder}
      disabled={disabled || isLoading}
    />
  )
}
