import { FormField, type FormFieldProps, RadioOptions } from '@kuvo/ui-components'
import type { FieldPath, FieldValues } from 'react-hook-form'

interface RadioGroupProps<Values extends FieldValues>
  extends Pick<FormFieldProps<Values, FieldPath<Values>>, 'name' | 'control' | 'label' | 'error'> {
  options: readonly { label: string; value: string | boolean }[]
}

/** One answer out of a few, for a question in a step's form. */
export const RadioGroup = <Values extends FieldValues>({ options, ...field }: RadioGroupProps<Values>) => (
  <FormField {...field}>{(controls) => <RadioOptions {...controls} isPlain options={options} />}</FormField>
)
