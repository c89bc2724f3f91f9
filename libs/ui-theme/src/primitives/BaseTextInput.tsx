import type { ComponentProps } from 'react'
import { TextInput } from 'react-native'
import { useTheme } from '../theme/KuvoThemeProvider'
import { makeStyles } from '../theme/makeStyles'

/**
 * The one text field that all components draw with: it keeps its size whatever the phone's font size is.
 * The frame around it shows the focus.
 */
export function BaseTextInput({ style, ...rest }: ComponentProps<typeof TextInput>) {
  const styles = useStyles()
  const { text } = useTheme().color
  return (
    <TextInput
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
