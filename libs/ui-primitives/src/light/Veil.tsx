import { gradients } from '@kuvo/ui-theme'
import { BlurView } from 'expo-blur'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** Over the page behind a sheet: it fades into morning light and is not darkened. Touches go through it. */
export function Veil() {
  return (
    <BlurView intensity={20} tint="light" style={styles.whole}>
      <LinearGradient {...gradients.veil} style={StyleSheet.absoluteFill} />
    </BlurView>
  )
}

const styles = StyleSheet.create({ whole: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
