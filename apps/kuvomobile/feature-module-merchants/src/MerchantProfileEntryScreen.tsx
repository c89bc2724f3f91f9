import { getToggle, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { MerchantProfileScreen } from './classic/MerchantProfileScreen'
import { useMerchantRoute } from './hooks/useMerchantRoute'
import { MerchantProfileV3Screen } from './profile/MerchantProfileV3Screen'
import { ToShop } from './ToShop'

/** A merchant's page, in the form that the switch asks for. */
export function MerchantProfileEntryScreen() {
  // Memoised, the switch would be read once.
  'use no memo'
  const { merchantSlug } = useMerchantRoute()
  if (!merchantSlug) return <ToShop />
  const isCurrent = getToggle(SHOP_FEATURE_TOGGLES.MERCHANT_PROFILE_V3_RELEASE, false)
  const Screen = isCurrent ? MerchantProfileV3Screen : MerchantProfileScreen
  return <Screen key={merchantSlug} merchantSlug={merchantSlug} />
}
