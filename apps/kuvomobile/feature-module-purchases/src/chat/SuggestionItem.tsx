/*
 * Draws one suggested question as a pressable row with an arrow. The caller draws the list and
 * tells each row whether it is the last.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'

interface SuggestionItemProps {
  label: string
  /**
   * The last row has no line beneath it, so lines stand only between rows.
   */
  isLast: boolean
  /**
   * Gets the label back, so one handler can serve the whole list.
   */
  onPress: (label: string) => void
}

/** A question that many have. */
export function SuggestionItem({ label, isLast, onPress }: SuggestionItemProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={() => onPress(label)} style={[styles.row, !isLast && styles.ruled]}>
      <Text.Body>{label}</Text.Body>
      <Icon name="right" color="neutral" intensity="400" size={20} />
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing12,
    minHeight: 48,
    paddingVertical: theme.Spacing8,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.uiKit.colors.neutral[200] },
}))
