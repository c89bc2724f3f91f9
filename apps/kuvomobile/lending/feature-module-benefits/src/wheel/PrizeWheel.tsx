/*
 * Draws a wheel on its stand and turns the wedges as `state` says, while rim, hub and pointer stay
 * still. One shared angle in degrees drives the rotation: an effect starts an endless turn, brings
 * it to rest after whole rounds, or sets it at once. A timer as long as the last animation then
 * calls `onStop`. The parent owns `state` and has to move it on from 'stopping' itself.
 */
import { colors, useReducedMotion } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent, useId } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg'
import { Hub, Rim, Wedges, WheelLayer } from './WheelPicture'

interface PrizeWheelProps {
  /** It turns until the prize is known; then it stops with the sun under the pointer. */
  state: 'ready' | 'turning' | 'stopping' | 'done'
  /** The wheel shows the prize. */
  onStop: () => void
}

/**
 * In units of the drawing's viewBox, which `scale` turns into sizes on the screen. The `x` and `y`
 * of `wheel` are its centre, where the stand has its tip.
 */
const scene = { width: 342, height: 368 }
const wheel = { size: 264, x: 171, y: 176 }
/** Before the spin the sun's wedge lies aside. */
const aside = 108
const roundMs = 900
const stopMs = 2400

export function PrizeWheel({ state, onStop }: PrizeWheelProps) {
  const id = useId()
  const isStill = useReducedMotion()
  const { width } = useWindowDimensions()
  // Leaves 48 of the window's width free and never enlarges the drawing: a window of 360 gives 312
  // / 342, about 0.91.
  const scale = Math.min(1, (width - 48) / scene.width)
  const angle = useSharedValue(state === 'done' ? 0 : aside)
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }))
  // Calls the latest `onStop` without being a dependency, so a new function on a render doesn't
  // restart the effect and its timer.
  const tell = useEffectEvent(onStop)

  useEffect(() => {
    if (state === 'turning') {
      const round = { duration: roundMs, easing: Easing.linear }
      // Each repeat begins again at the starting angle, which looks the same as 360 degrees
      // further on, so no jump shows. With reduced motion the wheel stays where it is.
      if (!isStill) angle.set(withRepeat(withTiming(angle.get() + 360, round), -1))
      return
    }
    if (state !== 'stopping') {
      cancelAnimation(angle)
      angle.set(state === 'done' ? 0 : aside)
      return
    }
    const rest = isStill ? 0 : stopMs
    cancelAnimation(angle)
    // The next whole round and two more, so that the sun ends on top after at least two rounds:
    // from 200 degrees the target is (1 + 2) * 360 = 1080.
    const target = (Math.ceil(angle.get() / 360) + 2) * 360
    angle.set(rest ? withTiming(target, { duration: rest, easing: Easing.out(Easing.cubic) }) : target)
    const timer = setTimeout(() => tell(), rest)
    // Leaving the screen or changing the state before the wheel rests drops the pending call.
    return () => clearTimeout(timer)
  }, [state, isStill, angle])

  const size = wheel.size * scale
  const place = { left: wheel.x * scale - size / 2, top: wheel.y * scale - size / 2 }
  return (
    <View aria-hidden style={[styles.scene, { width: scene.width * scale, height: scene.height * scale }]}>
      <Svg width="100%" height="100%" viewBox="0 0 342 368" fill="none">
        <Defs>
          <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors.kuvo[200]} />
            <Stop offset="0.55" stopColor={colors.kuvo[100]} />
            <Stop offset="1" stopColor={colors.orange[100]} />
          </LinearGradient>
          <LinearGradient id={`${id}cast`} x1="1" y1="0" x2="0" y2="0">
            <Stop offset="0" stopColor={colors.kuvo[200]} />
            <Stop offset="1" stopColor={colors.kuvo[200]} stopOpacity="0" />
          </LinearGradient>
        </Defs>
        <Path d="M27 344V168a144 144 0 0 1 288 0v176Z" fill={`url(#${id}sky)`} />
        <Path d="M123 344L59 368H187L235 344Z" fill={`url(#${id}cast)`} />
        <Path d="M171 176L235 344H107Z" fill={colors.kuvo[700]} />
        <Path d="M171 176V344H107Z" fill={colors.kuvo[900]} />
        <Path d="M8 344H334" stroke={colors.neutral[900]} strokeWidth="4" strokeLinecap="round" />
      </Svg>
      <View style={[styles.layer, place]}>
        <WheelLayer size={size}>
          <Rim />
        </WheelLayer>
      </View>
      <Animated.View style={[styles.layer, place, turning]}>
        <WheelLayer size={size}>
          <Wedges />
        </WheelLayer>
      </Animated.View>
      <View style={[styles.layer, place]}>
        <WheelLayer size={size}>
          <Hub />
        </WheelLayer>
      </View>
      <Svg
        width={40 * scale}
        height={48 * scale}
        viewBox="0 0 40 48"
        style={[styles.layer, { left: (wheel.x - 20) * scale, top: 13 * scale }]}
      >
        <Path d="M20 44Q17 44 15 40L4 16Q0 4 12 4H20Z" fill={colors.neutral[950]} />
        <Path d="M20 44Q23 44 25 40L36 16Q40 4 28 4H20Z" fill={colors.neutral[700]} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ scene: { alignSelf: 'center' }, layer: { position: 'absolute' } })
