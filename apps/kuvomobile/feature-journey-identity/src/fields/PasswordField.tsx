/*
 * Draws one password input for react-hook-form, with a label that only assistive technology gets
 * and an eye that switches between dots and plain text.
 */
import { FormField, type FormFieldProps } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-kit'
import { useState } from 'react'
import { type FieldPath, type FieldValues, useController } from 'react-hook-form'

interface PasswordFieldProps<Values extends FieldValues>
  extends Omit<FormFieldProps<Values, FieldPath<Values>>, 'children' | 'error' | 'label'> {
  placeholder: string
  /** Stands for a rule without words of its own. */
  emptyError?: string
}

/** Hides what is typed until the eye is pressed. */
export function PasswordField<Values extends FieldValues>({ emptyError, ...rest }: PasswordFieldProps<Values>) {
  // A rule that fails with an empty message still shows text: '' falls through to emptyError,
  // while a message of its own wins. Since rest is spread last, a caller's autoComplete or
  // rightIcon replaces the one set here.
  const { error } = useController({ control: rest.control, name: rest.name }).fieldState
  const [isShown, setIsShown] = useState(false)
  return (
    <FormField
      label={rest.placeholder}
      isLabelHidden
      error={error && (error.message || emptyError)}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="new-password"
      secureTextEntry={!isShown}
      rightIcon={isShown ? IconName.EyeClosed : IconName.Eye}
      onRightIconPress={() => setIsShown(!isShown)}
      {...rest}
    />
  )
}
