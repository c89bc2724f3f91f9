import {
  FieldColumn,
  type FieldFrameProps,
  FieldMessage,
  type FieldStatus,
  TextField,
  type TextFieldProps,
} from '@kuvo/ui-primitives'
import { type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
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

export interface InputProps extends Omit<TextFieldProps, 'as' | 'status' | 'start' | 'end' | 'frame'>, ThemeProps {
  /** The hint or the error under the field. */
  message?: string
  colorScheme?: keyof typeof looks
  /** Shows the focus whether or not the field has it. */
  focused?: boolean
  size?: InputSize
  wrapperProps?: FieldFrameProps
  /** Stands before the text: an icon, a country's prefix. */
  children?: ReactNode
}

export function Input({
  message,
  colorScheme = 'neutral',
  focused,
  size = 'md',
  wrapperProps,
  theme,
  children,
  editable = true,
  ...rest
}: InputProps) {
  const styles = stylesOf(useTokens(theme))
  const { status, message: messageColor } = looks[colorScheme]
  return (
    <FieldColumn>
      <TextField
        {...rest}
        editable={editable}
        status={editable ? status : 'disabled'}
        start={children}
        frame={{ isFocused: focused, ...wrapperProps, style: [size === 'sm' && styles.small, wrapperProps?.style] }}
      />
      {message ? (
        <InputHelperText color={messageColor} theme={theme}>
          {message}
        </InputHelperText>
      ) : null}
    </FieldColumn>
  )
}

export function InputLabel(props: TypographyProps) {
  return <Typography variant="BodyMdStrong" {...props} />
}

/** The hint or the error under a field. */
export function InputHelperText({ color = 'ColorTextBaseWeak', ...rest }: TypographyProps) {
  return (
    <FieldMessage isError={color === 'ColorTextDangerDefault'}>
      <Typography variant="BodySmDefault" color={color} {...rest} />
    </FieldMessage>
  )
}

export function InputIcon({ theme: _theme, size = 'sm', ...rest }: IconProps) {
  return <Icon size={size} {...rest} />
}

const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({ small: { height: tokens.Size40 } }))
