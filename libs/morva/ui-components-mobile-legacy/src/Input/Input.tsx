import {
  BaseTextInput,
  FieldFrame,
  FieldMessage,
  type FieldStatus,
  type MorvaTokens,
  stylesByTheme,
} from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Icon, type IconProps } from '../Icon/Icon'
import { Typography, type TypographyProps } from '../Typography/Typography'
import type { TypographyColor } from '../Typography/vocabulary'

export const InputSize = { SM: 'sm', MD: 'md' } as const
export type InputSize = (typeof InputSize)[keyof typeof InputSize]

const looks = {
  neutral: { status: 'active', message: 'ColorTextBaseWeak' },
  success: { status: 'success', message: 'ColorTextSuccessDefault' },
  warning: { status: 'warning', message: 'ColorTextWarningDefault' },
  danger: { status: 'error', message: 'ColorTextDangerDefault' },
} as const satisfies Record<string, { status: FieldStatus; message: TypographyColor }>

export interface InputProps extends ComponentProps<typeof BaseTextInput>, ThemeProps {
  /** The hint or the error under the field. */
  message?: string
  colorScheme?: keyof typeof looks
  /** Shows the focus whether or not the field has it. */
  focused?: boolean
  size?: InputSize
  wrapperProps?: ComponentProps<typeof FieldFrame>
  /** Stands before the text: an icon, a country's prefix. */
  children?: ReactNode
}

export function Input({
  message,
  colorScheme = 'neutral',
  focused = false,
  size = 'md',
  wrapperProps,
  theme,
  style,
  children,
  editable = true,
  ...rest
}: InputProps) {
  const styles = stylesOf(useTokens(theme))
  const { status, message: messageColor } = looks[colorScheme]
  const shown = !editable ? 'disabled' : status === 'active' && focused ? 'focused' : status
  return (
    <View style={styles.column}>
      <FieldFrame status={shown} {...wrapperProps} style={[size === 'sm' && styles.small, wrapperProps?.style]}>
        {children}
        <BaseTextInput {...rest} editable={editable} style={[styles.input, style]} />
      </FieldFrame>
      {message ? (
        <InputHelperText color={messageColor} theme={theme}>
          {message}
        </InputHelperText>
      ) : null}
    </View>
  )
}

export function InputLabel(props: TypographyProps) {
  return <Typography variant="BodySmStrong" {...props} />
}

/** The hint or the error under a field. */
export function InputHelperText({ color = 'ColorTextBaseWeak', ...rest }: TypographyProps) {
  const isError = color === 'ColorTextDangerDefault'
  return (
    <FieldMessage
      errorIcon={isError && <Icon name="error" size="xs" color="ColorIconDangerDefault" theme={rest.theme} />}
    >
      <Typography variant="BodySmDefault" color={color} {...rest} />
    </FieldMessage>
  )
}

export function InputIcon({ theme: _theme, size = 'sm', ...rest }: IconProps) {
  return <Icon size={size} {...rest} />
}

const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  column: { gap: tokens.Spacing8 },
  small: { height: tokens.Size40 },
  input: { flex: 1 },
}))
