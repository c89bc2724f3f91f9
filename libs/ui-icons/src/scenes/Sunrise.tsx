import { colors, curve, LivingView, motion, surface, useReducedMotion } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'
import { useLight } from '../drawing/useLight'

const height = 370
const horizon = 286
const radius = 104
/** How much of the sun stands above the horizon. */
const visible = 136

interface SunriseProps {
  /** "half" while the money is still on its way. */
  rise?: 'full' | 'half'
  /** The colour of the page, into which the light fades. */
  ground?: string
}

/** The full-width sunrise above a result. Only for money that arrived, is on its way, or a goal reached. */
export function Sunrise({ rise = 'full', ground = surface.canvas }: SunriseProps) {
  const isStill = useReducedMotion()
  const id = useId()
  const light = useLight()
  const depth = rise === 'half' ? visible / 2 : 0

  return (
    <View style={styles.scene}>
      <Svg width="100%" height={height} style={styles.layer}>
        <Defs>
          <LinearGradient id={`${id}dawn`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors.orange[50]} />
            <Stop offset="1" stopColor={colors.orange[200]} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={horizon} fill={`url(#${id}dawn)`} />
        <Circle cx="50%" cy="255" r="208" fill={colors.system[50]} opacity="0.3" />
        <Circle cx="50%" cy="255" r="156" fill={colors.system[50]} opacity="0.35" />
      </Svg>
      <View style={styles.sky}>
        <LivingView
          style={[
            { transform: [{ translateY: depth }] },
            isStill
              ? moves.appears
              : [moves.rises, { animationName: { from: { transform: [{ translateY: visible }] } } }],
          ]}
        >
          <Svg width={2 * radius} height={2 * radius}>
            {light.defs}
            <Circle cx={radius} cy={radius} r={radius} fill={light.sun} />
          </Svg>
        </LivingView>
      </View>
      <Svg width="100%" height={height} style={styles.layer}>
        <Defs>
          <LinearGradient id={`${id}sand`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors.orange[100]} />
            <Stop offset="1" stopColor={ground} />
          </LinearGradient>
        </Defs>
        <Path d="M-40 286L36 246q10-8 20 0L106 286Z" fill={colors.kuvo[700]} />
        <Path d="M-40 286L36 246q6-5 12-4L40 286Z" fill={colors.kuvo[900]} />
        <Path d="M66 286L104 259q8-6 16 0L161 286Z" fill={colors.kuvo[700]} />
        <Path d="M66 286L104 259q5-4 9-3L104 286Z" fill={colors.kuvo[900]} />
        <Rect y={horizon} width="100%" height={height - horizon} fill={`url(#${id}sand)`} />
        <Rect y={horizon} width="100%" height="4" fill={colors.neutral[900]} />
      </Svg>
      <Svg width="148" height="52" style={styles.reflection}>
        <Path d="M3 3H145" stroke={colors.orange[400]} opacity="0.8" {...bar} />
        <Path d="M21 17H127" stroke={colors.orange[400]} opacity="0.6" {...bar} />
        <Path d="M39 31H109" stroke={colors.orange[400]} opacity="0.4" {...bar} />
        <Path d="M55 45H93" stroke={colors.orange[400]} opacity="0.2" {...bar} />
      </Svg>
    </View>
  )
}

const bar = { strokeWidth: 5, strokeLinecap: 'round' } as const

const styles = StyleSheet.create({
  scene: { height, overflow: 'hidden', pointerEvents: 'none' },
  layer: { position: 'absolute', top: 0, left: 0 },
  sky: { height: horizon, paddingTop: horizon - visible, alignItems: 'center', overflow: 'hidden' },
  reflection: { position: 'absolute', top: horizon + 13, alignSelf: 'center' },
})

// A plain record: in browsers the style sheet doesn't know `animationName`.
const moves = {
  rises: {
    animationDuration: motion.duration.sunrise,
    animationTimingFunction: curve(...motion.curve.sunrise),
  },
  appears: { animationDuration: motion.duration.fade, animationName: { from: { opacity: 0 } } },
} as const
