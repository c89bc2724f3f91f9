import { TouchArea } from '@kuvo/ui-primitives'
import { colors, LivingView, makeStyles, useReducedMotion, withAlpha } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'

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
          <IndicatorBar isActive={index === activeIndex} intervalMs={autoRotationIntervalMs} isPaused={isPaused} />
        </Pressable>
      ))}
    </View>
  )
}

interface IndicatorBarProps {
  isActive: boolean
  intervalMs: number
  isPaused: boolean
}

function IndicatorBar({ isActive, intervalMs, isPaused }: IndicatorBarProps) {
  const styles = useStyles()
  const isStill = useReducedMotion()
  const filling = {
    animationName: { from: { width: '0%' } },
    animationDuration: intervalMs,
    animationTimingFunction: 'linear',
    animationPlayState: isPaused ? 'paused' : 'running',
  } as const
  return (
    <View style={[styles.bar, isActive && styles.active]}>
      {isActive && <LivingView style={[styles.fill, !isStill && filling]} />}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: theme.Spacing4,
    paddingTop: theme.Spacing16,
    paddingBottom: theme.Spacing8,
  },
  cell: { width: theme.Spacing40, height: theme.Spacing24, justifyContent: 'center' },
  bar: {
    height: theme.Spacing4,
    borderRadius: theme.Spacing4,
    backgroundColor: withAlpha(colors.neutral[50], 0.4),
    overflow: 'hidden',
  },
  active: { height: theme.Spacing8 },
  fill: { width: '100%', height: '100%', backgroundColor: colors.neutral[50] },
}))
