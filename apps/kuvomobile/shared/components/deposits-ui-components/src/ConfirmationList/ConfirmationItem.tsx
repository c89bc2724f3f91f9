/*
 * Shows one line of a confirmation: a title, an optional description and a value, stacked in a
 * column. The same content goes into a plain row or, when there is something to press, into a
 * touchable row with a chevron.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface ConfirmationItemProps {
  title: string
  /**
   * An empty text counts as none and leaves no gap in the column.
   */
  description?: string
  value: string
  onPress?: () => void
}

export function ConfirmationItem({ title, description, value, onPress }: ConfirmationItemProps) {
  const styles = useStyles()
  const content = (
    <View style={styles.content}>
      <Text.Body variant="large" intensity="strong">
        {title}
      </Text.Body>
      {description ? <Text.Body>{description}</Text.Body> : null}
      <Text.Body intensity="strong">{value}</Text.Body>
    </View>
  )
  // Without a handler the row is a plain view, so it neither reacts to touch nor shows a chevron.
  if (!onPress) return <View style={styles.row}>{content}</View>
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
      <Icon name="chevron-right" size={24} />
    </Touchable>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing[8],
    marginBottom: spacing[16],
    paddingHorizontal: spacing[16],
  },
  content: { flexShrink: 1, gap: spacing[2] },
}))
