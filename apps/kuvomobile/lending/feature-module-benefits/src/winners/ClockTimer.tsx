/*
 * Draws a clock and reports each full round of its hand while it is active. An animation turns the
 * hand and an interval counts the rounds; they know nothing of each other, and sharing `roundMs`
 * is what keeps them in step. With reduced motion neither runs, so `onComplete` isn't called.
 */
import { colors, LivingView, useReducedMotion } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, Path, Svg } from 'react-native-svg'

interface ClockTimerProps {
  isActive: boolean
  /** The hand has gone round once. */
  onComplete?: () => void
}

const size = 120
const roundMs = 3000

/** A clock whose hand goes round for as long as it is active. */
export function ClockTimer({ isActive, onComplete }: ClockTimerProps) {
  const isStill = useReducedMotion()
  // Lets the interval call the latest `onComplete` without restarting when a render brings a new
  // one.
  const complete = useEffectEvent(() => onComplete?.())
  useEffect(() => {
    if (!isActive || isStill) return
    const timer = setInterval(() => complete(), roundMs)
    // Becoming inactive drops the round that has begun; the next start waits the full 3000 ms
    // again.
    return () => clearInterval(timer)
  }, [isActive, isStill])

  return (
    <View aria-hidden style={styles.clock}>
      <Svg width={size} height={size} viewBox="0 0 120 120">
        <Circle cx="60" cy="60" r="52" fill={colors.orange[100]} />
        <Circle cx="60" cy="60" r="40" fill={colors.neutral[50]} />
        <Path
          d="M60 26V32M94 60H88M60 94V88M26 60H32"
          stroke={colors.neutral[900]}
          strokeWidth="4"
          strokeLinecap="round"
        />
      </Svg>
      <LivingView style={[styles.hand, isActive && !isStill && turns]}>
        <Svg width={size} height={size} viewBox="0 0 120 120">
          <Path d="M60 60V38" stroke={colors.orange[500]} strokeWidth="5" strokeLinecap="round" />
          <Circle cx="60" cy="60" r="5" fill={colors.neutral[900]} />
        </Svg>
      </LivingView>
    </View>
  )
}

/**
 * A full turn ends where it began, so the endless repeat shows no jump.
 */
const turns = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: roundMs,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const

const styles = StyleSheet.create({ clock: { width: size, height: size }, hand: { position: 'absolute' } })
