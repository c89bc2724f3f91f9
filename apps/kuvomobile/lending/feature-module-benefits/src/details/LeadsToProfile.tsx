import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect } from 'react'

/** In place of a page that was opened without what it shows, as by a link. */
export function LeadsToProfile() {
  const navigation = useKuvoNavigation()
  useEffect(() => navigation.replace(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_PROFILE), [navigation])
  return null
}
