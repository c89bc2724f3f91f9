/*
 * Lays two horizontal gradients over the left and right ends of a chart to hint that it scrolls
 * on. The caller owns both animated opacities, so each side appears and disappears on its own. The
 * absolute row spans the chart's full width and takes no touches, so bars under it can still be
 * pressed and scrolled.
 */
import { GradientBox } from '@kuvo/ui-components'
import { palette, withAlpha } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'

export const DEFAULT_INDICATOR_START_COLOR = palette.neutral[50]
/**
 * The start color at zero alpha, so the gradient changes only in opacity and no other tint shows
 * halfway.
 */
export const DEFAULT_INDICATOR_END_COLOR = withAlpha(palette.neutral[50], 0)
/** A chart of the usual height, with its labels. */
export const DEFAULT_INDICATOR_HEIGHT = 212

const BAR_CHART_GRADIENT_PROPS = {
  bgStart: { x: 0, y: 0 },
  bgEnd: { x: 1, y: 0 },
  rounded: 0,
  colorScheme: 'unstyled',
} as const

interface BarChartEdgeIndicatorsProps {
  leftIndicatorAnimatedStyle: AnimatedStyle<{ opacity: number }>
  rightIndicatorAnimatedStyle: AnimatedStyle<{ opacity: number }>
  startColor?: string
  endColor?: string
  height?: number
}

export function BarChartEdgeIndicators({
  leftIndicatorAnimatedStyle,
  rightIndicatorAnimatedStyle,
  startColor = DEFAULT_INDICATOR_START_COLOR,
  endColor = DEFAULT_INDICATOR_END_COLOR,
  height = DEFAULT_INDICATOR_HEIGHT,
}: BarChartEdgeIndicatorsProps) {
  return (
    <View style={[styles.container, { height }]}>
      <Animated.View style={leftIndicatorAnimatedStyle}>
        <BarChartGradient bgColors={[startColor, endColor]} height={height} />
      </Animated.View>
      <Animated.View style={rightIndicatorAnimatedStyle}>
        <BarChartGradient bgColors={[endColor, startColor]} height={height} />
      </Animated.View>
    </View>
  )
}

/**
 * The style comes last, so a strip stays 90 wide whatever else is passed. The two sides differ
 * only in the order of their colors.
 */
const BarChartGradient = ({ height, ...rest }: ComponentProps<typeof GradientBox> & { height: number }) => (
  <GradientBox {...BAR_CHART_GRADIENT_PROPS} {...rest} style={{ width: 90, height }} />
)

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
})
