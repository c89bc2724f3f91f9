import { KuvoV1Light } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { NAVBAR_DEVICE_MARGIN, NAVBAR_HEIGHT } from '../layout/navbar'

/** Holds the floating bar, and what stands beside it, over the screen's lower end. */
export function BottomTabBarContainer({ style, children, ...rest }: ComponentProps<typeof View>) {
  return (
    <View {...rest} style={[styles.row, style]}>
      <LinearGradient {...mist} style={styles.mist} />
      {children}
    </View>
  )
}

const height = NAVBAR_HEIGHT + NAVBAR_DEVICE_MARGIN
const fade = 16

/** The page sinks into it without an edge. */
const mist = {
  colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.7)'],
  locations: [0, fade / (height + fade)],
} as const

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: KuvoV1Light.Spacing8,
    paddingTop: 0,
    paddingHorizontal: KuvoV1Light.Spacing16,
    paddingBottom: NAVBAR_DEVICE_MARGIN,
  },
  // Of its own height: a menu that opens beside the bar doesn't raise it.
  mist: { position: 'absolute', left: 0, right: 0, bottom: 0, height: height + fade, pointerEvents: 'none' },
})
