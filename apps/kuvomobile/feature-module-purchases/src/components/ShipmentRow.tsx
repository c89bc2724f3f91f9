import { TemporaryColors, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Picture } from './Picture'

interface ShipmentRowProps {
  image?: string | null
  /** Side by side. */
  title: ReactNode
  statusDate?: string
  onPress: () => void
}

/** One of several shipments; a press tells more of it. */
export function ShipmentRow({ image, title, statusDate, onPress }: ShipmentRowProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Picture uri={image} />
      <View style={styles.details}>
        <View style={styles.title}>{title}</View>
        {statusDate ? <Text.Body style={{ color: TemporaryColors.DisabledColor }}>{statusDate}</Text.Body> : null}
      </View>
      <Icon name="right" size={20} intensity="400" />
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: theme.uiKit.colors.neutral[200],
    borderRadius: theme.uiKit.borderRadius.xl,
    backgroundColor: theme.uiKit.colors.neutral[50],
  },
  details: { flex: 1, gap: theme.Spacing4 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.Spacing8 },
}))
