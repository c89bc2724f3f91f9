import { useKuvoNavigation } from '@kuvo/util-navigation'

/** Some journeys have the profile in their tabs, others open it over them: then it needs a way back. */
export function useIsInTab() {
  const around = useKuvoNavigation().getParent()
  return (around?.getState().type as string | undefined) === 'tab'
}
