import { makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps, ComponentType } from 'react'
import { TextInput } from 'react-native'

export interface BaseTextInputProps extends ComponentProps<typeof TextInput> {
  /** Another native text input to draw with, such as the one that tells a sheet about the keyboard. */
  as?: ComponentType<ComponentProps<typeof TextInput>>
}

/**
 * The one text input that all components draw with: it keeps its size whatever the phone's font size is.
 * The frame around it shows the focus.
 */
export function BaseTextInput({ as: Input = TextInput, style, ...rest }: BaseTextInputProps) {
  const styles = useStyles()
  const { text } = useTheme().color
  return (
    <Input
      allowFontScaling={false}
      placeholderTextColor={text.neutral.weaker}
      selectionColor={text.interactive.default}
      {...rest}
      style={[styles.input, style]}
    />
  )
}

const useStyles = makeStyles(({ font, color }) => ({
  // Without a line height: iOS would push the letters down.
  input: { ...font.body.large, lineHeight: undefined, padding: 0, outlineWidth: 0, color: color.text.neutral.strong },
}))
