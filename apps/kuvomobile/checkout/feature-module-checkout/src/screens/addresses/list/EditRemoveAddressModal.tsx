/*
 * Fills the menu sheet of one address: its texts, then a row for changing it and, if others
 * remain, one for removing it. It just reports which row was pressed.
 */
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { ShippingAddress } from '../../../data/types'

interface EditRemoveAddressModalProps
  extends Pick<ShippingAddress, 'name' | 'formattedStreetAddress' | 'formattedStateAndCity'> {
  /**
   * Neither handler gets an address: the caller knows which one is open.
   */
  onEditAddressPress: () => void
  onRemoveAddressPress: () => void
  /** The last one stays. */
  hasMoreThanOneAddress: boolean
}

export function EditRemoveAddressModal({
  name,
  formattedStreetAddress,
  formattedStateAndCity,
  onEditAddressPress,
  onRemoveAddressPress,
  hasMoreThanOneAddress,
}: EditRemoveAddressModalProps) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.address-management.optimal.edit-remove-address-modal',
  })
  const styles = useStyles()
  // The name is tested with a null branch because an empty string before && would itself land in
  // the View, and React Native wants text inside a Text. The second condition is a boolean, so &&
  // will do there.
  return (
    <View style={styles.content}>
      <View>
        {name ? <Text.Title variant="screen">{name}</Text.Title> : null}
        <Text.Body variant="large" intensity="strong">
          {formattedStreetAddress}
        </Text.Body>
        <Text.Body variant="large">{formattedStateAndCity}</Text.Body>
      </View>
      <View>
        <Action icon={IconName.PencilSimple} label={t('edit-address-button')} onPress={onEditAddressPress} />
        {hasMoreThanOneAddress && (
          <Action icon={IconName.Trash} label={t('remove-address-button')} onPress={onRemoveAddressPress} />
        )}
      </View>
    </View>
  )
}

/**
 * A component and not a plain helper, since it calls the styles hook itself.
 */
const Action = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={useStyles().action}>
    <Icon name={icon} />
    <Text.Title variant="group">{label}</Text.Title>
  </Touchable>
)

const useStyles = makeStyles((theme) => ({
  content: { width: '100%', gap: theme.Spacing16, paddingTop: theme.Spacing12 },
  action: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, height: 56 },
}))
