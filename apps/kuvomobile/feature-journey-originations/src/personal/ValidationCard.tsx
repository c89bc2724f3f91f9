/*
 * Lists pairs of title and value in a bordered card, with one button centred below them. It holds
 * no state and formats nothing: the caller passes finished text and decides what the button does.
 */
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ValidationCardProps {
  /**
   * Each title is also its row's React key, so two entries must not share one.
   */
  categories: { title: string; value: string }[]
  action: { label: string; onPress: () => void }
}

/** What somebody has written, with one thing to do about it. */
export function ValidationCard({ categories, action }: ValidationCardProps) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      {categories.map(({ title, value }) => (
        <View key={title} style={styles.row}>
          <Text.Body>{title}</Text.Body>
          <Text.Title variant="subsection" align="right">
            {value}
          </Text.Title>
        </View>
      ))}
      <View style={styles.action}>
        <Button.Secondary size="sm" onPress={action.onPress}>
          {action.label}
        </Button.Secondary>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ color, uiKit: { borderRadius }, ...theme }) => ({
  card: {
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: color.stroke.neutral.weak,
    backgroundColor: color.background.neutral.weakest,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  action: { alignItems: 'center' },
}))
