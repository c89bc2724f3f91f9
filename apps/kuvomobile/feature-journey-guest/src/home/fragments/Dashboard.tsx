/*
 * Puts three shortcuts in a row: to the stores, to the offers and to help over WhatsApp. The hooks
 * supply the actions, and this component only ties them to icons and titles.
 */
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { ShortcutCard } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function Dashboard() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'dashboard' })
  const styles = useStyles()
  const { openFront, openStores } = MarketplaceModuleHooks.useShopPlaces()
  // Called through an arrow function below, so that nothing the card may pass on a press reaches
  // it as an argument.
  const { handleWhatsappContact } = useContactSupport()
  return (
    <View style={styles.row}>
      <ShortcutCard redirect={openStores} iconName={IconName.Storefront} title={t('stores')} />
      <ShortcutCard redirect={openFront} iconName={IconName.Tag} title={t('offers')} />
      <ShortcutCard redirect={() => handleWhatsappContact()} iconName={IconName.Question} title={t('help')} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: theme.Spacing8 },
}))
