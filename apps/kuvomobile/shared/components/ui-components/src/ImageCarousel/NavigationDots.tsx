/*
 * Draws a row of dots that follows a shared position. The row settles sizes and colours once, and
 * each dot works out its own look from its distance to the position. As that happens in an
 * animated style, a swipe moves the dots without rendering the row again.
 */
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import Animated, { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'

/**
 * `ImageCarousel` also uses it as a negative bottom margin, to take back the height of the row.
 */
export const DOTS_SIZE = 6

interface NavigationDotsProps extends ComponentProps<typeof View> {
  count: number
  /** The current page; a fraction stands between two dots. */
  position: SharedValue<number>
  /** Of the dots. */
  size?: number
  color?: string
  activeColor?: string
}

/** One dot for each page; the current one is drawn out. */
export function NavigationDots({
  count,
  position,
  size = DOTS_SIZE,
  color,
  activeColor,
  style,
  ...rest
}: NavigationDotsProps) {
  const styles = useStyles()
  const theme = useTheme()
  const dot = {
    position,
    size,
    color: color ?? theme.ColorBackgroundBaseStrongest,
    activeColor: activeColor ?? theme.ColorBackgroundPrimaryDefault,
  }
  return (
    <View aria-hidden {...rest} style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <Dot key={index} index={index} {...dot} />
      ))}
    </View>
  )
}

interface DotProps extends Required<Pick<NavigationDotsProps, 'position' | 'size' | 'color' | 'activeColor'>> {
  index: number
}

function Dot({ index, position, size, color, activeColor }: DotProps) {
  const look = useAnimatedStyle(() => {
    // It is 1 on the dot's own page and 0 from a full page away. At position 1.25 with size 6, dot
    // 1 has 0.75 and is 15 wide, dot 2 has 0.25 and is 9, and the others stay at 6.
    const presence = Math.max(0, 1 - Math.abs(position.get() - index))
    return {
      width: interpolate(presence, [0, 1], [size, 3 * size]),
      backgroundColor: interpolateColor(presence, [0, 1], [color, activeColor]),
    }
  })
  return <Animated.View style={[{ height: size, borderRadius: size }, look]} />
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: theme.Spacing8 },
}))
