/*
 * Draws a placeholder box whose opacity swings between 1 and 0.45 for as long as it is mounted.
 * Fill and corners come from the theme's tokens, and the caller's style is laid last, so it wins
 * over both. Under reduced motion the two animation entries drop out of the style list and the box
 * stands still.
 */
import { motion, useReducedMotion } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'
import { type Rounded, roundedStyle } from '../foundations/radii'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { type FillScheme, fillStyle } from './Box'

interface SkeletonProps extends ComponentProps<typeof Animated.View>, ThemeProps {
  colorScheme?: FillScheme
  rounded?: Rounded
  /** Brightens where the others fade. */
  reverseAnimation?: boolean
}

/** Holds the place of content that is loading; it takes the content's shape from its style. */
export function Skeleton({
  colorScheme = 'neutral_strong',
  rounded = 8,
  reverseAnimation = false,
  theme,
  style,
  ...rest
}: SkeletonProps) {
  const tokens = useTokens(theme)
  const isStill = useReducedMotion()
  return (
    <Animated.View
      {...rest}
      style={[
        fillStyle(tokens, colorScheme),
        roundedStyle(tokens, rounded),
        !isStill && breathing,
        !isStill && { animationDirection: reverseAnimation ? 'alternate-reverse' : 'alternate' },
        style,
      ]}
    />
  )
}

/**
 * 'alternate' starts at 1 and fades first; 'alternate-reverse' starts at 0.45 and brightens first.
 */
const breathe: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0.45 } }

/**
 * One run takes half the loader's loop, so a fade and its way back together fill one whole loop.
 */
const breathing = {
  animationName: breathe,
  animationDuration: motion.duration.loaderLoop / 2,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const
