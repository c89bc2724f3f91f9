import { Box } from '@kuvo/ui-components-mobile-legacy'
import { useTheme } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

type Colors = readonly string[]
type Point = { x: number; y: number }

interface GradientBoxProps extends Omit<ComponentProps<typeof Box>, 'rounded' | 'colorScheme'> {
  bgColors?: Colors
  /** Points of the box, from 0 to 1. */
  bgStart?: Point
  bgEnd?: Point
  borderColors?: Colors
  borderStart?: Point
  borderEnd?: Point
  borderWidth?: number
  /** Corner radius in pixels. */
  rounded?: number
  /** From the border to the content; a padding in `style` takes its place. */
  spacing?: number
  /** “unstyled” has no fill of its own. */
  colorScheme?: ComponentProps<typeof Box>['colorScheme'] | 'unstyled'
}

const bottomLeft = { x: 0, y: 1 }
const topRight = { x: 1, y: 0 }

/** A box with a gradient for its ground, its border, or both. */
export function GradientBox({
  bgColors,
  bgStart = bottomLeft,
  bgEnd = topRight,
  borderColors,
  borderStart = bottomLeft,
  borderEnd = topRight,
  borderWidth = 2,
  rounded = 8,
  spacing = 0,
  colorScheme = 'unstyled',
  style,
  children,
  ...rest
}: GradientBoxProps) {
  const theme = useTheme()
  const own = { borderRadius: rounded, ...StyleSheet.flatten(style) }
  const border = borderColors ? borderWidth : 0
  const ground = [styles.layer, { inset: border }, cornersOf(own, border)]
  return (
    <Box
      rounded={8}
      colorScheme={colorScheme === 'unstyled' ? undefined : colorScheme}
      spacing={border + spacing}
      {...rest}
      style={own}
    >
      {borderColors && (
        <LinearGradient
          colors={stopsOf(borderColors)}
          start={borderStart}
          end={borderEnd}
          style={[styles.layer, { inset: 0 }, cornersOf(own)]}
        />
      )}
      {bgColors ? (
        <LinearGradient colors={stopsOf(bgColors)} start={bgStart} end={bgEnd} style={ground} />
      ) : (
        borderColors && (
          <View style={[ground, { backgroundColor: own.backgroundColor ?? theme.ColorBackgroundBaseDefault }]} />
        )
      )}
      {children}
    </Box>
  )
}

/** A gradient needs two stops. */
const stopsOf = ([first = 'transparent', second = first, ...others]: Colors) => [first, second, ...others] as const

/** The corners of the box itself, or of what lies inside its border. */
function cornersOf({ borderRadius, ...own }: ViewStyle, border = 0) {
  const inner = (radius = borderRadius) => (typeof radius === 'number' ? Math.max(0, radius - border) : radius)
  return {
    borderTopLeftRadius: inner(own.borderTopLeftRadius),
    borderTopRightRadius: inner(own.borderTopRightRadius),
    borderBottomLeftRadius: inner(own.borderBottomLeftRadius),
    borderBottomRightRadius: inner(own.borderBottomRightRadius),
  }
}

const styles = StyleSheet.create({ layer: { position: 'absolute', pointerEvents: 'none' } })
