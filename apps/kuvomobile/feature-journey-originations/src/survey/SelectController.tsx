import { Select } from '@kuvo/ui-kit'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

interface SelectControllerProps<Values extends FieldValues> {
  control: Control<Values>
  name: FieldPath<Values>
  label: string
  items: { label: string; value: string }[]
  placeholder: string
  disabled?: boolean
}

export function SelectController<Values extends FieldValues>({
  control,
  name,
  disabled = false,
  ...rest
}: SelectControllerProps<Values>) {
  const { field, fieldState } = useController({ control, name })
  return (
    <Select
      {...rest}
      disabled={disabled}
      value={field.value || undefined}
      onValueChange={field.onChange}
      status={fieldState.error ? 'error' : null}
      helper={fieldState.error?.message}
    />
  )
}
