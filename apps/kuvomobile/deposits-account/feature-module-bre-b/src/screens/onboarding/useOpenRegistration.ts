import { FeatureModuleDepositsBreBRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useBreBContext } from '../../zone/BreBContext'

/** To the keys that one can have. Whoever wants the first one agrees to the terms before. */
export function useOpenRegistration() {
  const { data, hasAgreed } = useBreBContext()
  const navigation = useKuvoNavigation()
  const mustAgree = !hasAgreed && data.keysAvailableToRegister.length > 0
  return () => navigation.navigate(mustAgree ? Routes.KEYS_TERMS : Routes.REGISTER_BRE_B_KEYS)
}
