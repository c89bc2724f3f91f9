import { useTheme } from '@kuvo/ui-theme'
import { type ColoredTextProps, ThemedText } from './ThemedText'

export interface InteractiveProps extends ColoredTextProps {
  variant?: 'default' | 'large'
}

/** The label of whatever can be pressed. */
export function Interactive({ variant = 'default', ...rest }: InteractiveProps) {
  return <ThemedText font={useTheme().font.interactive[variant]} color="interactive" {...rest} />
}
