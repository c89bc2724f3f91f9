import { Touchable } from '@kuvo/ui-components'
import type { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'

interface AddressCardProps extends Omit<ViewProps, 'children'> {
  icon: IconName
  title?: string
  description: string
  actionLabel: string
  onActionPress?: () => void
  borderless?: boolean
}

/** Where it goes, in one row. */
export function AddressCard({
  icon,
  title,
  description,
  actionLabel,
  onActionPress,
  borderless = false,
  style,
  ...rest
}: AddressCardProps) {
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.row, borderless && styles.borderless, style]}>
      <Icon name={icon} size={20} />
      <View style={styles.texts}>
        {title ? (
          <Text.Title variant="group" numberOfLines={2}>
            {title}
          </Text.Title>
        ) : null}
        <Text.Body numberOfLines={2}>{description}</Text.Body>
      </View>
      <Touchable onPress={() => onActionPress?.()} style={styles.action}>
        <Text.Interactive color="interactive">{actionLabel}</Text.Interactive>
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    paddingBottom: theme.Spacing16,
    borderBottomWidth: 1,
    borderBottomColor: theme.uiKit.colors.neutral[200],
  },
  borderless: { borderBottomColor: 'transparent' },
  texts: { flex: 1 },
  action: { height: 40, justifyContent: 'center' },
}))
