import { Text } from '@kuvo/ui-kit'
import { BaseTextInput } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import type { EmailInputState } from './useEmailInputValidation'

interface EmailValidationTextInputProps extends ComponentProps<typeof BaseTextInput> {
  label?: string
  errorMessage?: string
  state: EmailInputState
}

export function EmailValidationTextInput({
  label,
  errorMessage,
  state,
  style,
  ...rest
}: EmailValidationTextInputProps) {
  const styles = useStyles()
  return (
    <View style={styles.column}>
      {label ? (
        <Text.Title variant="group" intensity="strong">
          {label}
        </Text.Title>
      ) : null}
      <BaseTextInput
        accessibilityLabel={label}
        accessibilityHint={errorMessage || undefined}
        {...rest}
        style={[styles.input, styles[state], style]}
      />
      {errorMessage ? (
        <Text.Legal color="danger" role="alert">
          {errorMessage}
        </Text.Legal>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  column: { gap: theme.Spacing8 },
  input: {
    height: 50,
    paddingHorizontal: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseDefault,
    borderRadius: theme.BorderRadiusRound16,
    color: theme.ColorTextBaseStrong,
  },
  IDLE: {},
  ERROR: { borderColor: colors.red[700], backgroundColor: colors.red[50] },
  SUCCESS: { borderColor: colors.green[700], backgroundColor: colors.green[50] },
}))
