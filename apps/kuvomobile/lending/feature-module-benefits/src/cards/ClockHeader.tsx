/*
 * Draws a row with up to three texts on the left and the clock's picture on the right. The texts
 * arrive as finished strings, so nothing here translates or reads the card's context.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { ZelvoClock } from './ZelvoClock'

interface ClockHeaderProps {
  caption: string
  title: string
  /**
   * An empty string counts as none: its line isn't drawn, and the column leaves no gap for it.
   */
  description?: string
  clockSize?: number
}

/** What the timed promotion offers, beside its clock. */
export function ClockHeader({ caption, title, description, clockSize = 88 }: ClockHeaderProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <Text.Body intensity="weak" numberOfLines={1}>
          {caption}
        </Text.Body>
        <Text.Title variant="subsection" numberOfLines={3}>
          {title}
        </Text.Title>
        {description ? <Text.Body numberOfLines={3}>{description}</Text.Body> : null}
      </View>
      <ZelvoClock size={clockSize} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing12,
  },
  column: { flex: 1, gap: theme.Spacing2 },
}))
