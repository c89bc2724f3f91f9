import { elevation, makeStyles, motion, useReducedMotion } from '@kuvo/ui-theme'
import { type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { type TabFrame, TabsListContext, TabsOrientation, TabsVariant, useTabsContext } from './context'

export interface TabsListProps {
  children?: ReactNode
  testID?: string
  style?: StyleProp<ViewStyle>
}

export function TabsList({ children, testID, style }: TabsListProps) {
  const styles = useStyles()
  const isStill = useReducedMotion()
  const { variant, orientation, value } = useTabsContext()
  const [frames, setFrames] = useState<Readonly<Record<string, TabFrame>>>({})
  const reportFrame = (tab: string, frame: TabFrame) => setFrames((known) => ({ ...known, [tab]: frame }))

  const isPill = variant === TabsVariant.PILL
  const isVertical = orientation === TabsOrientation.VERTICAL
  const frame = value === null ? undefined : frames[value]
  const line = isVertical ? styles.verticalLine : styles.line

  const list = (
    <TabsListContext value={{ reportFrame }}>
      <View
        role="tablist"
        testID={testID}
        style={[isVertical ? styles.column : styles.row, isPill ? styles.track : line, style]}
      >
        {frame && (
          <Animated.View
            style={[
              styles.marker,
              isPill ? styles.pill : styles.stroke,
              isPill || isVertical ? { top: frame.y, height: frame.height } : { bottom: -1, height: 2 },
              isPill || !isVertical ? { left: frame.x, width: frame.width } : { left: -1, width: 2 },
              !isStill && moves.slides,
            ]}
          />
        )}
        {children}
      </View>
    </TabsListContext>
  )
  if (isPill || isVertical) return list
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
      {list}
    </ScrollView>
  )
}

const moves = css.create({
  slides: {
    transitionProperty: ['left', 'top', 'width', 'height'],
    transitionDuration: motion.duration.move,
    transitionTimingFunction: cubicBezier(...motion.curve.standard),
  },
})

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  row: { flexDirection: 'row', flexGrow: 1 },
  scrolled: { minWidth: '100%' },
  column: { flexDirection: 'column' },
  track: {
    padding: spacing[1],
    overflow: 'hidden',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[200],
  },
  line: { borderBottomWidth: 1, borderColor: colors.neutral[200] },
  verticalLine: { borderLeftWidth: 1, borderColor: colors.neutral[200] },
  marker: { position: 'absolute', pointerEvents: 'none' },
  pill: { borderRadius: borderRadius.md, backgroundColor: colors.neutral[50], boxShadow: elevation.card },
  stroke: { borderRadius: borderRadius.full, backgroundColor: colors.kuvo[700] },
}))
