import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { checkIfEnabled } from './biometricLogin'

export const useIsBiometricEnabled = () =>
  useQuery({ queryKey: authCacheKeys.isBiometricEnabled.all(), queryFn: checkIfEnabled })
