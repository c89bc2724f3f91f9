/*
 * Fits the shared profile module to a guest: its main page lists the logged-out options with
 * purchases as the sole action, and the purchases route shows a placeholder.
 */
import { FeatureProfileHooks, ProfileNavigator, ProfileScreens } from '@kuvo/feature-module-profile'
import { PurchasesScreens } from '@kuvo/feature-module-purchases'
import { useIncentivesTemplateRender } from '@kuvo/shared-feature-benefits'
import { FeatureProfileRoutes } from '@kuvo/util-navigation'

/**
 * The hook is passed on uncalled. Being outside the components, this object stays the same between
 * renders.
 */
const context = { useIncentivesTemplateRender }
const ownScreens = {
  [FeatureProfileRoutes.FEATURE_MODULE_PURCHASES]: PurchasesScreens.PurchasesPlaceholderScreen,
}

function ProfileMain() {
  const { allOptionsListLoggedOut, purchasesItem } = FeatureProfileHooks.useProfileItems()
  return <ProfileScreens.Main optionsList={allOptionsListLoggedOut} actionList={[purchasesItem]} context={context} />
}

export const Profile = () => <ProfileNavigator Main={ProfileMain} screens={ownScreens} gestureEnabled={false} />
