import { formatCurrency } from '@kuvo/currency-util-format'
import { Amount, adjustByKeyboard, GradientBox } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { colors, spacing } from '@kuvo/ui-theme'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { GestureDetector, useExclusiveGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler'
import { amountAt, amountWithin, percentageOf, stride } from './amounts'

interface SelectorProps {
  amount: number
  minAmount: number
  maxAmount: number
  onAmountChange: (amount: number) => void
}

/** The amount, and a slider that changes it: by dragging, a press on its track, the arrow keys or a screen reader. */
export function AmountSelector({ amount, minAmount, maxAmount, onAmountChange }: SelectorProps) {
  const { t } = useTranslation('feature-module-cash-advance-amount-loan-selection', {
    keyPrefix: 'cash-advance-amount-loan-selection.amount-selector',
  })
  const [width, setWidth] = useState(0)
  const range = { minAmount, maxAmount }
  const latest = useRef(amount)
  latest.current = amount

  function change(next: number) {
    if (next === latest.current) return
    latest.current = next
    onAmountChange(next)
  }
  const follow = ({ x }: { x: number }) => {
    if (width > 0) change(amountAt(x / width, range))
  }
  const adjust = (by: 1 | -1) => change(amountWithin(latest.current + by * stride, range))

  const drag = usePanGesture({
    disableReanimated: true,
    // Up and down belong to the page.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onActivate: follow,
    onUpdate: follow,
  })
  const press = useTapGesture({ disableReanimated: true, onActivate: follow })
  const gesture = useExclusiveGestures(drag, press)
  const percentage = percentageOf(amount, range)

  return (
    <View style={styles.container}>
      <View style={styles.display}>
        <Text.Body variant="large" intensity="600">
          {t('label')}
        </Text.Body>
        <Amount value={amount} />
      </View>
      <View style={styles.section}>
        <GestureDetector gesture={gesture}>
          <View
            accessible
            role="slider"
            aria-label={t('label')}
            aria-valuemin={minAmount}
            aria-valuemax={maxAmount}
            aria-valuenow={amount}
            aria-valuetext={formatCurrency(amount)}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) => adjust(nativeEvent.actionName === 'increment' ? 1 : -1)}
            {...adjustByKeyboard(adjust)}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={styles.slider}
          >
            <View style={styles.track}>
              <GradientBox
                rounded={4}
                bgColors={[colors.orange[200], colors.orange[500]]}
                bgStart={{ x: 0, y: 0 }}
                bgEnd={{ x: 1, y: 0 }}
                style={[styles.fill, { width: `${percentage}%` }]}
              />
            </View>
            <View style={[styles.thumb, { left: `${percentage}%` }]}>
              <View style={styles.halo} />
              <GradientBox rounded={12} bgColors={[colors.orange[500], colors.orange[300]]} style={styles.sun} />
            </View>
          </View>
        </GestureDetector>
        <View style={styles.ends}>
          <Text.Body intensity="600">{formatCurrency(minAmount)}</Text.Body>
          <Text.Body intensity="600">{formatCurrency(maxAmount)}</Text.Body>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { gap: spacing[4] },
  display: { gap: spacing[2] },
  section: { gap: spacing[2] },
  slider: { height: spacing[11], justifyContent: 'center', overflow: 'visible', borderRadius: spacing[3] },
  track: { height: 8, borderRadius: 4, backgroundColor: colors.neutral[200] },
  fill: { height: 8 },
  // The thumb stands over its place, not beside it.
  thumb: {
    position: 'absolute',
    width: spacing[11],
    height: spacing[11],
    marginLeft: -spacing[11] / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  halo: {
    position: 'absolute',
    width: spacing[11],
    height: spacing[11],
    borderRadius: spacing[11] / 2,
    backgroundColor: colors.orange[200],
    opacity: 0.32,
  },
  sun: { width: spacing[6], height: spacing[6] },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
})
