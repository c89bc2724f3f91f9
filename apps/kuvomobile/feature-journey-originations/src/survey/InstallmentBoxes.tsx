import { formatCurrency } from '@kuvo/currency-util-format'
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface InstallmentBoxesProps {
  label: string
  items: { label: string; value: string }[]
  value?: string
  onValueChange: (value: string) => void
}

export function InstallmentBoxes({ label, items, value, onValueChange }: InstallmentBoxesProps) {
  const styles = useStyles()
  return (
    <View role="radiogroup" aria-label={label} style={styles.boxes}>
      {items.map((item) => {
        const isSelected = item.value === value
        const amount = formatCurrency(Number(item.value))
        return (
          <Touchable
            key={item.label}
            role="radio"
            aria-checked={isSelected}
            aria-label={`${item.label}, ${amount}`}
            onPress={() => onValueChange(item.value)}
            style={[styles.box, isSelected && styles.selected]}
          >
            <View style={[styles.mark, isSelected && styles.selected]}>
              {isSelected && <View style={styles.dot} />}
            </View>
            <View style={styles.words}>
              <Text.Body variant="large" intensity="strong" numberOfLines={1}>
                {amount}
              </Text.Body>
              <Text.Legal>{item.label}</Text.Legal>
            </View>
          </Touchable>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles(({ color, ...theme }) => ({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing16 },
  box: {
    height: 64,
    flexGrow: 1,
    // Two in a row, on small phones too.
    flexBasis: 130,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing8,
    borderWidth: 1,
    borderRadius: theme.BorderRadiusRound12,
    borderColor: color.stroke.neutral.default,
    backgroundColor: color.background.neutral.weakest,
  },
  selected: { borderColor: color.stroke.interactive.default },
  mark: {
    width: theme.Spacing24,
    height: theme.Spacing24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.stroke.neutral.strong,
  },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: color.background.interactive.default },
  words: { flexShrink: 1 },
}))
