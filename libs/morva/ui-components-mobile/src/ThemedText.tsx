import { BaseText } from '@kuvo/ui-primitives'
import { type ColorCategoryName, type ColorIntensityName, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import type { TextStyle } from 'react-native'

export interface ColoredTextProps extends ComponentProps<typeof BaseText> {
  color?: ColorCategoryName
  intensity?: ColorIntensityName
}

interface ThemedTextProps extends ColoredTextProps {
  font: TextStyle
}

export function ThemedText({ font, color = 'neutral', intensity = 'default', style, ...rest }: ThemedTextProps) {
  const theme = useTheme()
  return <BaseText {...rest} style={[font, { color: theme.color.text[color][intensity] }, style]} />
}
