import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'

/** In place of a screen that a link has opened without saying for which merchant. */
export function ToShop() {
  const navigation = useKuvoNavigation()
  const lead = useEffectEvent(() => navigation.replace(Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU))
  useEffect(() => {
    // A stack that is just coming up would put its first state over a step that is taken at once.
    const timer = setTimeout(lead)
    return () => clearTimeout(timer)
  }, [])
  return null
}
