import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { KeyboardLayout } from '@kuvo/ui-components'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Around all screens of the keys. A key is a phone number, an e-mail or a national id: no recording shows it. */
export const Container = ({ children }: { children: ReactNode }) => (
  <KeyboardLayout style={styles.fill}>
    <View {...hiddenInRecording} style={styles.fill}>
      {children}
    </View>
  </KeyboardLayout>
)

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: 'transparent' } })
