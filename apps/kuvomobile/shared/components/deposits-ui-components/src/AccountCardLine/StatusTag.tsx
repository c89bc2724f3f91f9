/*
 * Shows a card's status as a coloured pill with an icon and a word. A table maps each status to an
 * icon, a colour category and a label key; the theme then supplies the shades and the caller the
 * translated words. Without a known status nothing is drawn.
 */
import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { type ColorCategoryName, makeStyles, useTheme } from '@kuvo/ui-theme'
import { View } from 'react-native'

export type StatusLabels = Record<'active' | 'created' | 'blocked' | 'inactive' | 'frozen', string>

type Look = { icon: IconName; color: ColorCategoryName; label: keyof StatusLabels }

/**
 * The Record type makes the compiler demand an entry for each new CardStatus. Labels are fewer
 * than statuses: an expired card is shown as blocked, with the same icon and colour.
 */
const looks: Record<CardStatus, Look> = {
  [CardStatus.Active]: { icon: IconName.Success, color: 'success', label: 'active' },
  [CardStatus.Created]: { icon: IconName.Success, color: 'success', label: 'created' },
  [CardStatus.Blocked]: { icon: IconName.Error, color: 'danger', label: 'blocked' },
  [CardStatus.Expired]: { icon: IconName.Error, color: 'danger', label: 'blocked' },
  [CardStatus.Inactive]: { icon: IconName.Warning, color: 'warning', label: 'inactive' },
  [CardStatus.Frozen]: { icon: IconName.Snowflake, color: 'info', label: 'frozen' },
}

interface StatusTagProps {
  cardStatus?: CardStatus | null
  statusLabels: StatusLabels
}

export function StatusTag({ cardStatus, statusLabels }: StatusTagProps) {
  const styles = useStyles()
  const { background, stroke, text } = useTheme().color
  const look = cardStatus && looks[cardStatus]
  // Covers null and undefined, and also a status that arrives at runtime without being in the
  // table.
  if (!look) return null
  const { icon, color, label } = look
  // One category gives every shade. For Frozen that is 'info': its weaker background and stroke
  // make the pill, its default text colour the icon and its strong one the word.
  const fill = { backgroundColor: background[color].weaker, borderColor: stroke[color].weaker }
  return (
    <View style={[styles.pill, fill]}>
      <Icon name={icon} size={16} rawColor={text[color].default} />
      <Text.Legal intensity="strong" style={[styles.label, { color: text[color].strong }]}>
        {statusLabels[label]}
      </Text.Legal>
    </View>
  )
}

const useStyles = makeStyles(({ spacing, border, uiKit }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[4],
    paddingVertical: spacing[2],
    paddingHorizontal: spacing[8],
    borderWidth: 1,
    borderRadius: border.radius.round.full,
  },
  label: { fontWeight: uiKit.fontWeight.semiBold },
}))
