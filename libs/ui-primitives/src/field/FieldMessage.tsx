import { NamedIcon } from '@kuvo/ui-icons'
import { useTheme } from '@kuvo/ui-theme'
import { isValidElement, type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { announce } from '../text/announce'
import { textOf } from '../text/textOf'

interface FieldMessageProps {
  /** An error comes with an icon and is read out when it appears. */
  isError?: boolean
  /** For text of 16 pixels. */
  isLarge?: boolean
  /** One text, in its own look. */
  children: ReactNode
}

/** The line directly under a field: help, or what is wrong and how to mend it. */
export function FieldMessage({ isError = false, isLarge = false, children }: FieldMessageProps) {
  const { danger } = useTheme().color.icon
  const words = isValidElement<{ children?: ReactNode }>(children) ? textOf(children.props.children) : undefined
  useEffect(() => {
    if (isError && words) announce(words)
  }, [isError, words])
  return (
    <View
      accessible={isError}
      accessibilityRole={isError ? 'alert' : undefined}
      accessibilityLiveRegion="polite"
      style={[styles.line, isLarge && styles.large]}
    >
      {isError && <NamedIcon name="alert" size={isLarge ? 20 : 16} color={danger.default} style={styles.icon} />}
      <View style={styles.words}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4, paddingHorizontal: 4 },
  large: { gap: 8, paddingHorizontal: 0 },
  icon: { marginTop: 2 },
  words: { flexShrink: 1 },
})
