import { BaseTextInput, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

/** The row of a compact input. */
export function Wrapper({ style, ...rest }: ComponentProps<typeof View>) {
  return <View {...rest} style={[{ alignItems: 'center', gap: useTheme().spacing[8] }, style]} />
}

/** The few characters wide field of a compact input. */
export function Input({ style, ...rest }: ComponentProps<typeof BaseTextInput>) {
  const { size, spacing } = useTheme()
  return <BaseTextInput {...rest} style={[{ width: size[48], marginLeft: spacing[2] }, style]} />
}
