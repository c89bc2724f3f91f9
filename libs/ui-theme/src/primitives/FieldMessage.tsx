import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface FieldMessageProps {
  /** An error comes with an icon and is read out when it appears. */
  errorIcon?: ReactNode
  children: ReactNode
}

/** The line directly under a field. */
export function FieldMessage({ errorIcon, children }: FieldMessageProps) {
  const announced = errorIcon ? ({ accessible: true, role: 'alert', 'aria-live': 'polite' } as const) : undefined
  return (
    <View {...announced} style={styles.line}>
      {errorIcon && <View style={styles.icon}>{errorIcon}</View>}
      <View style={styles.words}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4 },
  icon: { marginTop: 2 },
  words: { flexShrink: 1 },
})
