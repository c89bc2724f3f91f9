import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** In a browser gestures need no host, and the keyboard is the browser's own affair; readers look for the main part. */
export const PlatformHosts = ({ children }: { children: ReactNode }) => (
  <View role="main" style={styles.whole}>
    {children}
  </View>
)

const styles = StyleSheet.create({ whole: { flex: 1 } })
