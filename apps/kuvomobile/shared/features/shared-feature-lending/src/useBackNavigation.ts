import { useKuvoNavigation } from '@kuvo/util-navigation'

export function useBackNavigation() {
  const navigation = useKuvoNavigation()
  return { handleBack: () => navigation.goBack() }
}
