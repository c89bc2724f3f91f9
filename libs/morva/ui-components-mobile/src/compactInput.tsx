import { BaseTextInput, type BaseTextInputProps } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** The row of a compact input. */
export function Wrapper({ style, ...rest }: ComponentProps<typeof View>) {
  return <View {...rest} style={[useStyles().wrapper, style]} />
}

/** The few characters wide field of a compact input. */
export function Input({ style, ...rest }: BaseTextInputProps) {
  return <BaseTextInput {...rest} style={[useStyles().input, style]} />
}

const useStyles = makeStyles(({ size, spacing }) => ({
  wrapper: { alignItems: 'center', gap: spacing[8] },
  input: { width: size[48], marginLeft: spacing[2] },
}))
