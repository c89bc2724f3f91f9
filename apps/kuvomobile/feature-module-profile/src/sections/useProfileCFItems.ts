import { hasCreditLine, type SharedState, useAuth } from '@kuvo/shared-state'
import {
  FeatureJourneyAuthenticatedCfRoutes,
  FeatureJourneyProfileCfRoutes,
  FeatureModuleDepositsSettingsRoutes,
  FeatureProfileRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'
import { useLogoutSection } from './useLogoutSection'
import { useSavingsItems } from './useSavingsItems'
import { useSection } from './useSection'
import { useShopActions } from './useShopActions'

/** A saver's profile. */
export function useProfileCFItems() {
  return {
    allOptionsList: [
      useAccountItemsCF(),
      useProductsItemsCF(),
      useMarketplaceItemsCF(),
      useConfigurationsItemsCF(),
      useHelpItemsCF(),
      useLegalItemsCF(),
      useLogoutSection(),
    ],
  }
}

function useAccountItemsCF() {
  const { item, section } = useSection('ACCOUNT', 'cf.account')
  const { email } = useAuth()
  const information = item('personal-information')
  return section({ ...information, description: email || information.description })
}

function useProductsItemsCF() {
  const { item, section } = useSection('PRODUCTS', 'cf.products')
  const navigation = useKuvoNavigation()
  const savingsItems = useSavingsItems(
    item('savings-account', () => navigation.navigate(FeatureModuleDepositsSettingsRoutes.SETTINGS)),
  )
  const hasCredit = useSelector(({ lending }: SharedState) => hasCreditLine(lending))
  return section(...savingsItems, ...(hasCredit ? [item('cupo'), item('flex-credit')] : []))
}

function useMarketplaceItemsCF() {
  const { item, section } = useSection('MARKETPLACE', 'cf.marketplace')
  const { openFavorites, openPurchases } = useShopActions()
  return section(item('favorites', openFavorites), item('purchases', openPurchases))
}

function useConfigurationsItemsCF() {
  const { item, section } = useSection('CONFIG', 'cf.configuration')
  const { navigate } = useKuvoNavigation()
  return section(
    item('security', () => navigate(FeatureJourneyProfileCfRoutes.SECURITY_AND_PRIVACY_CF)),
    item('communications', () => navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_COMMUNICATION_PREFERENCES_CF)),
    item('referrals', () => navigate(FeatureJourneyAuthenticatedCfRoutes.REFERRALS)),
  )
}

function useHelpItemsCF() {
  const { item, section } = useSection('HELP', 'cf.help')
  const { navigate } = useKuvoNavigation()
  return section(
    item('faq', () => navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_FREQUENT_QUESTIONS)),
    item('contact_us', () => navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_CONFIRM_CHAT), 'contact-us'),
  )
}

function useLegalItemsCF() {
  const { item, section } = useSection('LEGAL', 'cf.legal')
  const { navigate } = useKuvoNavigation()
  return section(
    item('legal-conditions', () => navigate(FeatureJourneyProfileCfRoutes.SETTINGS_CF_LEGAL_TERMS_HOME)),
    item('rating'),
  )
}
