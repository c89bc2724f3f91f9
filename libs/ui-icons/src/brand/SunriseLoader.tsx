import { colors, curve, LivingView, motion, useReducedMotion } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View, type ViewProps } from 'react-native'
import type { CSSAnimationKeyframes } from 'react-native-reanimated'
import { Circle, Path, Svg } from 'react-native-svg'
import { useLight } from '../drawing/useLight'

interface SunriseLoaderProps extends ViewProps {
  size?: number
  /** One colour for all of it, for buttons and tinted grounds. */
  color?: string
  /** In pixels; a twelfth of the size unless given. */
  strokeWidth?: number
}

// The drawing's own units: a square of 48 whose horizon lies at 34.
const units = 48
const horizon = 34

/** The sun rises, spreads its rays and sets. It moves as a whole view, so that nothing is drawn anew per frame. */
export function SunriseLoader({ size = 48, color, strokeWidth, style, ...rest }: SunriseLoaderProps) {
  const { t } = useTranslation('ui-icons')
  const isStill = useReducedMotion()
  const light = useLight()
  const unit = size / units
  const stroke = { strokeWidth: (strokeWidth ?? size / 12) / unit, strokeLinecap: 'round' } as const
  const canvas = { width: size, height: size, viewBox: `0 0 ${units} ${units}`, fill: 'none' }

  return (
    <LivingView
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('loading')}
      {...rest}
      style={[{ width: size, height: size }, isStill && [loop, { animationName: breathe }], style]}
    >
      <LivingView style={[styles.layer, !isStill && [loop, { animationName: shine }]]}>
        <Svg {...canvas}>
          <Path d="M24 11v4M9.2 17.2l2.8 2.8M38.8 17.2l-2.8 2.8" stroke={color ?? colors.orange[500]} {...stroke} />
        </Svg>
      </LivingView>
      <View style={[styles.sky, { height: horizon * unit }]}>
        <LivingView style={!isStill && [loop, { animationName: rise(14 * unit) }]}>
          <Svg {...canvas}>
            {light.defs}
            <Circle cx="24" cy={horizon} r="12" fill={color ?? light.sun} />
          </Svg>
        </LivingView>
      </View>
      <Svg {...canvas} style={styles.layer}>
        <Path d="M6 40H42" stroke={color ?? colors.neutral[900]} {...stroke} />
      </Svg>
    </LivingView>
  )
}

const loop = { animationDuration: motion.duration.loaderLoop, animationIterationCount: 'infinite' } as const

const rise = (depth: number): CSSAnimationKeyframes => ({
  '0%': { transform: [{ translateY: depth }], animationTimingFunction: curve(...motion.curve.sunrise) },
  '45%': { transform: [{ translateY: 0 }] },
  '60%': { transform: [{ translateY: 0 }], animationTimingFunction: curve(0.7, 0, 0.84, 0) },
  '100%': { transform: [{ translateY: depth }] },
})

const shine: CSSAnimationKeyframes = {
  '0%': { opacity: 0 },
  '25%': { opacity: 0 },
  '45%': { opacity: 1 },
  '60%': { opacity: 1 },
  '75%': { opacity: 0 },
  '100%': { opacity: 0 },
}

const breathe: CSSAnimationKeyframes = { '0%': { opacity: 1 }, '50%': { opacity: 0.35 }, '100%': { opacity: 1 } }

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
  sky: { overflow: 'hidden' },
})
