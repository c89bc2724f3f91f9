/*
 * Puts each child into an item of fixed width inside a horizontal scroll view that snaps from one
 * to the next.
 */
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { Children, type ComponentProps } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { WINDOW_WIDTH } from '../layout/window'

/**
 * A window of 390 gives items of 358 and, with the gap, a snap every 382. The list's gap and the
 * interval must change together, or the stops drift away from the items.
 */
const itemWidth = WINDOW_WIDTH - 32
const gap = 24

/** Its children side by side on one surface, each a little narrower than the screen. */
export function CarouselItem({ children, ...rest }: ComponentProps<typeof Animated.ScrollView>) {
  // Props from the caller come after the defaults and replace them, `contentContainerStyle` and
  // its gap included.
  const styles = useStyles()
  return (
    <View style={styles.wrapper}>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={itemWidth + gap}
        decelerationRate="fast"
        contentContainerStyle={styles.list}
        {...rest}
      >
        {Children.map(children as ComponentProps<typeof View>['children'], (child) => (
          <View style={styles.item}>{child}</View>
        ))}
      </Animated.ScrollView>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  wrapper: {
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  list: { gap },
  item: { width: itemWidth, alignItems: 'center' },
}))
