import { ampli } from '@kuvo/data-access-analytics'
import { useApolloClient } from '@kuvo/data-access-graphql'
import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { IsDeviceEnrolledForCurrentUser } from './IsDeviceEnrolledForCurrentUser'

/** The enrolment may take effect a moment after the verification that it needs. */
export function useIsDeviceEnrolledWithRetry() {
  // Memoised, the id would be read once, and analytics may start later.
  'use no memo'
  const gqlClient = useApolloClient()
  const deviceId = ampli.client.getDeviceId() ?? ''
  const check = useQuery({
    queryKey: authCacheKeys.isDeviceEnrolledForCurrentUser.detail(deviceId),
    queryFn: () => IsDeviceEnrolledForCurrentUser({ gqlClient, deviceId }),
    enabled: deviceId !== '',
    retry: 3,
    retryDelay: 0,
    // An earlier answer, maybe another person's, must not stand in for this one.
    gcTime: 0,
  })
  return {
    isSecureDeviceEnrolled: check.isSuccess,
    // False without a device id: nobody waits for a check that can't run.
    isPolling: check.isLoading,
    checkAgain: () => void check.refetch(),
  }
}
