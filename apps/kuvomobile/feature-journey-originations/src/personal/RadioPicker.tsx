/*
 * Binds a row of radio boxes to one field of a react-hook-form form. The field's value goes down
 * to each box and a press comes back through field.onChange, so choosing one clears the others.
 * The field's validation message shows beneath the row.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { type FieldPath, type FieldValues, type UseFormReturn, useController } from 'react-hook-form'
import { View } from 'react-native'
import type { COLOR_SCHEMA } from './COLOR_SCHEMA'
import { RadioButtonComponent } from './RadioButtonComponent'

interface RadioPickerProps<Values extends FieldValues> {
  name: FieldPath<Values>
  form: UseFormReturn<Values>
  label?: string
  disabled?: boolean
  /**
   * The value doubles as the React key, so it must be unique within the list; it is also what the
   * form is given on a press.
   */
  options: { value: string; child: ReactNode }[]
  variant?: keyof typeof COLOR_SCHEMA
}

/** One answer out of a few, side by side. */
export function RadioPicker<Values extends FieldValues>({
  name,
  form,
  label,
  disabled = false,
  options,
  variant = 'primary',
}: RadioPickerProps<Values>) {
  // The choice lives in the form, not here, so a value the form already holds shows as chosen from
  // the first render.
  const { field, fieldState } = useController({ control: form.control, name })
  const styles = useStyles()
  return (
    <View style={styles.picker}>
      {label && (
        <Text.Body variant="large" color="neutral" intensity="strong">
          {label}
        </Text.Body>
      )}
      <View role="radiogroup" aria-label={label} style={styles.row}>
        {options.map(({ value, child }) => (
          <RadioButtonComponent
            key={value}
            value={value}
            selectedValue={field.value}
            onValueChange={field.onChange}
            disabled={disabled}
            variant={variant}
          >
            {child}
          </RadioButtonComponent>
        ))}
      </View>
      {fieldState.error && (
        <Text.Legal role="alert" color="danger">
          {fieldState.error.message}
        </Text.Legal>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  picker: { gap: theme.Spacing8 },
  row: { flexDirection: 'row', gap: theme.Spacing12 },
}))
