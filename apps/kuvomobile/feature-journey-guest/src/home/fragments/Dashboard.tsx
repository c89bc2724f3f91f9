import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { IconName } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { RedirectionCard } from './RedirectionCard'

export function Dashboard() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'dashboard' })
  const styles = useStyles()
  const { openFront, openStores } = MarketplaceModuleHooks.useShopPlaces()
  const { handleWhatsappContact } = useContactSupport()
  return (
    <View style={styles.row}>
      <RedirectionCard redirect={openStores} iconName={IconName.Storefront} title={t('stores')} />
      <RedirectionCard redirect={openFront} iconName={IconName.Tag} title={t('offers')} />
      <RedirectionCard redirect={() => handleWhatsappContact()} iconName={IconName.Question} title={t('help')} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: theme.Spacing8 },
}))
