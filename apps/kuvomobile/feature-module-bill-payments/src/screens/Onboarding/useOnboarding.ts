import { useKuvoNavigation } from '@kuvo/util-navigation'

/** Both lead back to where it was opened: the hub remembers that it was seen. */
export function useOnboarding() {
  const navigation = useKuvoNavigation()
  return { actions: { handleStart: () => navigation.goBack(), handleClose: () => navigation.goBack() } }
}
