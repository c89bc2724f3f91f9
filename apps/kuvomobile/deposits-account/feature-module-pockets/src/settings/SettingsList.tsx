/*
 * Lists what can be done with a pocket as rows of a label and an icon, each calling the handler it
 * was given. It decides nothing itself: the caller supplies the handlers and says whether locking
 * is offered.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, type UiKitColor } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface OptionItemProps {
  label: string
  icon: IconName
  /**
   * A colour name of the UI kit, applied to the icon alone; the label keeps the default of
   * Text.Body, so even the delete row has an ordinary label.
   */
  color: UiKitColor
  onPress: () => void
  /**
   * Left out by the edit and lock rows; only the delete row passes one.
   */
  testID?: string
}

/**
 * The whole row is the touch target, not just the icon. The style hook is called inline but on
 * every render, which keeps the order of hooks stable.
 */
function OptionItem({ label, icon, color, onPress, testID }: OptionItemProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={useStyles().option}>
      <Text.Body>{label}</Text.Body>
      <Icon name={icon} color={color} />
    </Touchable>
  )
}

interface SettingsListProps {
  onEditPocket: () => void
  onLockPocket: () => void
  onDeletePocket: () => void
  /**
   * When false the lock row isn't rendered at all, rather than shown as disabled, and onLockPocket
   * can't be called from here.
   */
  isLockEnabled: boolean
}

export function SettingsList({ onEditPocket, onLockPocket, onDeletePocket, isLockEnabled }: SettingsListProps) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.pocket-settings' })
  const styles = useStyles()
  return (
    <View>
      <Text.Title variant="section" role="heading" style={styles.title}>
        {t('title')}
      </Text.Title>
      <View style={styles.options}>
        <OptionItem label={t('options.edit')} icon={IconName.PencilSimple} color="interactive" onPress={onEditPocket} />
        {isLockEnabled && (
          <OptionItem label={t('options.lock')} icon={IconName.Lock} color="interactive" onPress={onLockPocket} />
        )}
        <OptionItem
          label={t('options.delete')}
          icon={IconName.Trash}
          color="danger"
          onPress={onDeletePocket}
          testID="delete-pocket-option"
        />
      </View>
    </View>
  )
}

/**
 * The gap between rows belongs to the container, so leaving out the lock row leaves no hole.
 */
const useStyles = makeStyles((theme) => ({
  title: { marginBottom: theme.Spacing24 },
  options: { gap: theme.Spacing12 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.neutral.weakest,
  },
}))
