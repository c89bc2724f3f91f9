import { colors, curve, LivingView, motion, useReducedMotion } from '@kuvo/ui-theme'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'
import { useLight } from '../drawing/useLight'

interface HorizonProps extends ViewProps {
  /** The lit share, from 0 to 1; values outside count as the nearer end. */
  share: number
}

/** The app's progress bar: light along the horizon, half a sun where it ends. Before the first step there is none. */
export function Horizon({ share, style, ...rest }: HorizonProps) {
  const isStill = useReducedMotion()
  const { t } = useTranslation('ui-icons')
  const id = useId()
  const light = useLight()
  const percent = Math.round(Math.min(1, Math.max(0, share || 0)) * 1000) / 10

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('progress')}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
      {...rest}
      style={[styles.box, style]}
    >
      <View style={styles.track} />
      <LivingView style={[styles.lit, { width: `${percent}%` }, !isStill && moves.slides]}>
        <Svg width="100%" height="4" style={styles.light}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={colors.orange[200]} />
              <Stop offset="1" stopColor="#FB7A45" />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="4" rx="2" fill={`url(#${id})`} />
        </Svg>
        {percent > 0 && (
          <Svg width="40" height="20" style={styles.sun}>
            {light.defs}
            <Path d="M0 20a20 20 0 0 1 40 0Z" fill={colors.orange[300]} opacity="0.32" />
            <Path d="M8 20a12 12 0 0 1 24 0Z" fill={light.sun} />
          </Svg>
        )}
      </LivingView>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { height: 24 },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.neutral[200],
  },
  lit: { height: 24 },
  light: { position: 'absolute', bottom: 0, left: 0 },
  sun: { position: 'absolute', top: 0, right: -20 },
})

// A plain record: in browsers the style sheet doesn't know `animationName`.
const moves = {
  slides: {
    animationName: { from: { width: '0%' } },
    animationDuration: motion.duration.sunrise,
    animationTimingFunction: curve(...motion.curve.sunrise),
    transitionProperty: 'width',
    transitionDuration: motion.duration.sunrise,
    transitionTimingFunction: curve(...motion.curve.sunrise),
  },
} as const
