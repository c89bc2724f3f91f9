import { IconName, Input } from '@kuvo/ui-kit'
import { type ComponentProps, useState } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

interface PasswordFieldProps<Values extends FieldValues> extends Omit<ComponentProps<typeof Input>, 'ref'> {
  control: Control<Values>
  name: FieldPath<Values>
  /** Stands for a rule without words of its own. */
  emptyError?: string
}

/** Hides what is typed until the eye is pressed. */
export function PasswordField<Values extends FieldValues>({
  control,
  name,
  emptyError,
  ...rest
}: PasswordFieldProps<Values>) {
  const { field, fieldState } = useController({ control, name })
  const { ref, value, onChange, onBlur } = field
  const [isShown, setIsShown] = useState(false)
  return (
    <Input
      ref={ref}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="new-password"
      secureTextEntry={!isShown}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      status={fieldState.error ? 'error' : undefined}
      helper={fieldState.error && (fieldState.error.message || emptyError)}
      rightIcon={isShown ? IconName.EyeClosed : IconName.Eye}
      onRightIconPress={() => setIsShown(!isShown)}
      {...rest}
    />
  )
}
