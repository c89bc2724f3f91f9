/*
 * Shows a count as a row of boxed digits with a text beside it, and offers both to screen readers
 * as one phrase.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface WinnersCounterProps {
  numbers?: number
  text?: string
}

/** How many have won, with at least four digits. */
export function WinnersCounter({ numbers, text }: WinnersCounterProps) {
  const styles = useStyles()
  // A count of 0 passes and is shown as 0000.
  if (numbers === undefined || numbers === null) return null
  // Drops the fraction and turns NaN into 0: 12.7 becomes 12, shown as 0012.
  const count = Math.trunc(numbers) || 0
  // The label takes the count without its leading zeros; counts above 9999 simply get more boxes.
  return (
    <View accessible accessibilityLabel={`${count} ${text ?? ''}`.trim()} style={styles.row}>
      {[...String(count).padStart(4, '0')].map((digit, index) => (
        <View key={index} style={styles.digit}>
          <Text.Title variant="section">{digit}</Text.Title>
        </View>
      ))}
      <Text.Body style={styles.text}>{text}</Text.Body>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.Spacing4 },
  digit: {
    minWidth: 28,
    alignItems: 'center',
    paddingVertical: theme.Spacing4,
    borderRadius: borderRadius.md,
    backgroundColor: colors.neutral[50],
  },
  text: { marginLeft: theme.Spacing8 },
}))
