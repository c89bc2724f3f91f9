import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { useTapGesture } from './useTapGesture'

export type TouchWatcherProps = { enabled: boolean; children: ReactNode }

/** Notices touches anywhere inside, and takes none of them away. */
export function TouchWatcher({ enabled, children }: TouchWatcherProps) {
  const gesture = useTapGesture(enabled)
  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.whole}>{children}</View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
