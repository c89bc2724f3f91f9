import { TouchArea } from '@kuvo/ui-primitives'
import { colors, makeStyles, useReducedMotion, withAlpha } from '@kuvo/ui-theme'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

interface CarouselIndicatorsProps {
  count: number
  activeIndex: number
  autoRotationIntervalMs: number
  isPaused: boolean
  onPress: (index: number) => void
}

/** One bar for each slide; the bar of the one that shows fills up while it stays. */
export function CarouselIndicators({
  count,
  activeIndex,
  autoRotationIntervalMs,
  isPaused,
  onPress,
}: CarouselIndicatorsProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'carousel' })
  const styles = useStyles()
  const fill = useSharedValue(0)
  const filledFor = useRef('')

  useEffect(() => {
    const slide = `${activeIndex} ${autoRotationIntervalMs}`
    const isNew = filledFor.current !== slide
    filledFor.current = slide
    const filled = isNew ? 0 : fill.get()

    cancelAnimation(fill)
    if (isNew) fill.set(0)
    if (!isPaused) fill.set(withTiming(1, { duration: Math.max(0, (1 - filled) * autoRotationIntervalMs) }))
  }, [activeIndex, autoRotationIntervalMs, isPaused, fill])

  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={t('go-to', { position: index + 1, count })}
          aria-current={index === activeIndex}
          onPress={() => onPress(index)}
          style={styles.cell}
        >
          <TouchArea />
          <IndicatorBar isActive={index === activeIndex} fillProgress={fill} />
        </Pressable>
      ))}
    </View>
  )
}

interface IndicatorBarProps {
  isActive: boolean
  fillProgress: SharedValue<number>
}

export function IndicatorBar({ isActive, fillProgress }: IndicatorBarProps) {
  const styles = useStyles()
  const isStill = useReducedMotion()
  const width = useAnimatedStyle(() => ({ width: `${fillProgress.get() * 100}%` }))
  return (
    <View style={[styles.bar, isActive && styles.active]}>
      {isActive && <Animated.View style={[styles.fill, isStill ? styles.full : width]} />}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing[1],
    paddingTop: spacing[4],
    paddingBottom: spacing[2],
  },
  cell: { width: spacing[10], height: spacing[6], justifyContent: 'center' },
  bar: {
    height: spacing[1],
    borderRadius: spacing[1],
    backgroundColor: withAlpha(colors.neutral[50], 0.4),
    overflow: 'hidden',
  },
  active: { height: spacing[2] },
  fill: { height: '100%', backgroundColor: colors.neutral[50] },
  full: { width: '100%' },
}))
