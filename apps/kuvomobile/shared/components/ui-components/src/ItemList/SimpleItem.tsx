import { Icon } from '@kuvo/ui-components-mobile-legacy'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Touchable } from '../Touchable/Touchable'
import { RowTexts } from './RowTexts'

export interface SimpleItemProps {
  /** A row without a title draws nothing. */
  title?: string
  description?: string | null
  onPress?: () => void
  /** A small loader in place of the chevron; the row still takes presses. */
  loading?: boolean
  disabled?: boolean
  /** It says something and leads nowhere, so it doesn't look like a button; a press is still heard. */
  isNote?: boolean
  testID?: string
  /** By which its screen knows it again. */
  name?: string
}

export function SimpleItem({
  title,
  description,
  onPress,
  loading = false,
  disabled = false,
  isNote = false,
  testID = 'simple_item',
}: SimpleItemProps) {
  const styles = useStyles()
  if (!title) return null
  return (
    <Touchable
      testID={testID}
      onPress={() => onPress?.()}
      disabled={disabled}
      aria-busy={loading}
      style={[styles.row, disabled && styles.disabled]}
      {...(isNote && { role: undefined, activeOpacity: 1, tabIndex: -1 })}
    >
      <RowTexts title={title} description={description} />
      {loading ? <Loader size="sm" /> : !isNote && <Icon name="right" size="sm" />}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound12,
    // The panel clips its rows: the keyboard's ring goes inside.
    outlineOffset: -4,
  },
  // Fills its place between other rows.
  disabled: { backgroundColor: theme.color.background.neutral.weak, opacity: 0.6, borderRadius: 0 },
}))
