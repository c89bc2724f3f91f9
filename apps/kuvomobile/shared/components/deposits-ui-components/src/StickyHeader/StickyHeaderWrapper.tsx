import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'

/** Lies over the top of the screen that it stands in; its place comes from `useStickyHeader`. */
export const StickyHeaderWrapper = ({ style, ...rest }: ComponentProps<typeof Animated.View>) => (
  <Animated.View {...rest} style={[useStyles().header, style]} />
)

const useStyles = makeStyles(({ color }) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    backgroundColor: color.background.neutral.weakest,
  },
}))
