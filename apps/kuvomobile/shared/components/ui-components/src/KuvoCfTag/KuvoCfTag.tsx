/*
 * Draws a small pill with an icon and a short text, "CF" unless the caller gives another.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { TemporaryColors } from '../constants'

/** Marks what belongs to the financing company. */
export function KuvoCfTag({ label = 'CF' }: { label?: string }) {
  return (
    <View style={useStyles().pill}>
      <Icon name={IconName.KuvoFilled} size={16} intensity="strong" />
      <Text.Legal intensity="strong">{label}</Text.Legal>
    </View>
  )
}

/**
 * `flex-start` keeps the pill as wide as its content; in a column that stretches its children it
 * would otherwise fill the whole width.
 */
const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: theme.Spacing2,
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.border.radius.round[8],
    backgroundColor: TemporaryColors.CFBackground,
  },
}))
