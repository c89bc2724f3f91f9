import { type JourneyTab, JourneyTabs } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureModuleLendingRoutes,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ComingSoonScreen } from '../ComingSoonScreen'
import { CreditsScreenV2Screen } from '../credits/CreditsScreenV2Screen'
import { HomeScreen } from '../home/HomeScreen'
import { MarketplaceNavigator } from '../marketplace/MarketplaceNavigator'
import { CartTabIcon } from './CartTabIcon'

export function TabNavigator() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'tabs' })
  const tabs: JourneyTab[] = [
    {
      name: FeatureJourneyAuthenticatedCfRoutes.HOME,
      label: t('home'),
      icon: [IconName.Home, IconName.HomeFilled],
      getComponent: () => HomeScreen,
    },
    {
      name: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
      label: t('marketplace'),
      icon: [IconName.Bag, IconName.BagFilled],
      getComponent: () => MarketplaceNavigator,
    },
    {
      name: FeatureMarketplaceRoutes.FEATURE_JOURNEY_AUTHENTICATED_CART,
      label: t('cart'),
      icon: CartTabIcon,
      getComponent: () => ComingSoonScreen,
    },
    {
      name: FeatureModuleLendingRoutes.CREDITS,
      label: t('credits'),
      icon: [IconName.Wallet, IconName.WalletFilled],
      getComponent: () => CreditsScreenV2Screen,
    },
  ]
  return <JourneyTabs tabs={tabs} />
}
