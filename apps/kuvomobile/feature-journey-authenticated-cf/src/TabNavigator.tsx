import { MarketplaceNavigator } from '@kuvo/feature-module-client-shop'
import { openShopsFront } from '@kuvo/feature-module-marketplace'
import { type JourneyTab, JourneyTabs } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureMarketplaceRoutes,
  FeatureProfileRoutes,
} from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { AuthenticatedFcScreens } from './AuthenticatedFcScreens'

export function TabNavigator() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'nav-bar' })
  const tabs: JourneyTab[] = [
    {
      name: FeatureJourneyAuthenticatedCfRoutes.HOME,
      label: t('home'),
      icon: [IconName.Home, IconName.HomeFilled],
      testID: 'tab-home',
      getComponent: () => AuthenticatedFcScreens.HomeScreen,
    },
    {
      name: FeatureJourneyAuthenticatedCfRoutes.DEPOSITS,
      label: t('account'),
      icon: [IconName.PiggyBank, IconName.PiggyBankFilled],
      getComponent: () => AuthenticatedFcScreens.DepositsAccount,
    },
    {
      name: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN,
      label: t('marketplace'),
      icon: [IconName.Bag, IconName.BagFilled],
      getComponent: () => MarketplaceNavigator,
      listeners: openShopsFront,
    },
    {
      name: FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN,
      label: t('profile'),
      icon: [IconName.User, IconName.UserFilled],
      getComponent: () => AuthenticatedFcScreens.ProfileMain,
    },
  ]
  return <JourneyTabs tabs={tabs} />
}
