/*
 * Draws a row of pressable bars in a horizontal scroll view, with an axis line and a label below
 * each bar. Bar heights are scaled against the largest value, and the row can start with a chosen
 * bar in the middle. That centering needs both the visible width and the content width, which
 * arrive in separate layout events, so both are gathered in a ref before the view is scrolled.
 */
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, type ComponentRef, type ReactNode, useRef } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { Defs, Rect, Svg } from 'react-native-svg'

export interface Bar {
  value: number
  label?: string
  frontColor: string
  /**
   * Without it the bar is disabled and can't be pressed.
   */
  onPress?: () => void
  /** Draws an SVG pattern with the id `patternId`, which then covers the bar. */
  barBackgroundPattern?: () => ReactNode
  /**
   * Needed whenever a pattern is drawn, because the covering rectangle is filled through this id.
   */
  patternId?: string
  /** What screen readers say instead of the label. */
  accessibilityLabel?: string
}

export interface BarsProps extends Omit<ComponentProps<typeof ScrollView>, 'horizontal' | 'children'> {
  data: readonly Bar[]
  /** Of the highest bar. */
  height?: number
  barWidth?: number
  spacing?: number
  barStyle?: StyleProp<ViewStyle>
  /**
   * The axis is positioned absolutely and takes no room, so each label adds this thickness to its
   * top margin to stay clear of the line.
   */
  axisThickness?: number
  /** The value of a bar that reaches the top; the largest one unless given. */
  maxValue?: number
  /** The bar that people look at. */
  selectedIndex?: number
  /** The bar that stands in the middle at first. */
  centerBarIndex?: number
}

/** Bars on an axis, each over its label. They scroll sideways. */
export function Bars({
  data,
  height = 180,
  barWidth = 38,
  spacing = 14,
  barStyle,
  axisThickness = 2,
  maxValue = Math.max(...data.map(({ value }) => value)),
  selectedIndex,
  centerBarIndex,
  onLayout,
  onContentSizeChange,
  ...rest
}: BarsProps) {
  const styles = useStyles()
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // Zero means not measured yet. A ref is enough, since nothing rendered depends on these widths.
  const widths = useRef({ visible: 0, content: 0 })

  // Runs after either event with the width that it brought. The first call stores its width and
  // stops, and the second one scrolls. Any later change of either width centers the bar again.
  function center(change: Partial<typeof widths.current>) {
    Object.assign(widths.current, change)
    const { visible, content } = widths.current
    if (centerBarIndex === undefined || !visible || !content) return
    // With the usual sizes, bar 5 has its middle at 5 * (38 + 14) + 19 = 279, so a view 300 wide
    // scrolls to 279 - 150 = 129. Bar 1 has its middle at 71, which would give -79, so the scroll
    // stays at 0.
    const middle = centerBarIndex * (barWidth + spacing) + barWidth / 2
    scroller.current?.scrollTo({ x: Math.max(0, middle - visible / 2), animated: false })
  }

  // What follows the spread props can't be replaced by the caller, whose two layout handlers are
  // still called after the centering. A bar of 50 under a maximum of 200 is 45 high at a height of
  // 180. If the maximum isn't above 0, as when all values are 0, the height is 0 instead of a
  // division by zero.
  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      {...rest}
      ref={scroller}
      horizontal
      onLayout={(event) => {
        center({ visible: event.nativeEvent.layout.width })
        onLayout?.(event)
      }}
      onContentSizeChange={(width, contentHeight) => {
        center({ content: width })
        onContentSizeChange?.(width, contentHeight)
      }}
    >
      <View>
        <View style={[styles.bars, { gap: spacing }]}>
          {data.map(({ value, label, frontColor, onPress, barBackgroundPattern, patternId, ...bar }, index) => (
            <Touchable
              key={index}
              disabled={!onPress}
              onPress={onPress}
              aria-label={bar.accessibilityLabel ?? label}
              aria-selected={index === selectedIndex}
              style={{ width: barWidth }}
            >
              <View style={[styles.place, { height }]}>
                <View
                  style={[
                    styles.bar,
                    { height: maxValue > 0 ? (value / maxValue) * height : 0, backgroundColor: frontColor },
                    barStyle,
                  ]}
                >
                  {barBackgroundPattern && (
                    <Svg width="100%" height="100%">
                      <Defs>{barBackgroundPattern()}</Defs>
                      <Rect width="100%" height="100%" fill={`url(#${patternId})`} />
                    </Svg>
                  )}
                </View>
              </View>
              <Text.Body
                align="center"
                numberOfLines={1}
                intensity={index === selectedIndex ? 'strong' : 'weak'}
                style={[styles.label, { marginTop: axisThickness + styles.label.marginTop }]}
              >
                {label}
              </Text.Body>
            </Touchable>
          ))}
        </View>
        <View style={[styles.axis, { top: height, height: axisThickness }]} />
      </View>
    </ScrollView>
  )
}

const useStyles = makeStyles(({ spacing, color, border }) => ({
  bars: { flexDirection: 'row' },
  place: { justifyContent: 'flex-end' },
  bar: {
    overflow: 'hidden',
    borderTopLeftRadius: border.radius.round[8],
    borderTopRightRadius: border.radius.round[8],
  },
  label: { marginTop: spacing[8] },
  axis: { position: 'absolute', left: 0, right: 0, backgroundColor: color.stroke.neutral.weak },
}))
