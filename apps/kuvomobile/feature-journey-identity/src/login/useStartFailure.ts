import type { During } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { handleStartLoginErrors } from '../navigation/handleStartLoginErrors'
import { useNationalIdLoginContext } from './NationalIdLoginContext'
import { useConnectivity } from './useConnectivity'

interface StartFailure {
  description?: string
  /** What failed: the page for a lost connection tries it again. */
  retry: () => unknown
  during: During
}

/** Shows why a request failed without which a login can’t go on. What was typed stays when only the connection was lost. */
export function useStartFailure() {
  const navigation = useKuvoNavigation()
  const { setRetry } = useNationalIdLoginContext()
  const checkIsConnected = useConnectivity()
  return async ({ description, retry, during }: StartFailure) => {
    const isConnected = await during(checkIsConnected(description))
    setRetry(retry)
    handleStartLoginErrors({ navigation, error: true, isConnected, description })
  }
}
