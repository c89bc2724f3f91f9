import { useQuery } from '@kuvo/data-access-graphql'
import { useAuth } from '@kuvo/shared-state'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { checkIsDeviceEnrolled } from './checkIsDeviceEnrolled'
import { getEnrolmentId } from './deviceMetadata'

/** Whether this phone is the secure device of whoever is logged in. */
export function useIsDeviceEnrolledForCurrentUser() {
  // Memoised, the identifier would be read once.
  'use no memo'
  const { isLoggedIn } = useAuth()
  const deviceId = getEnrolmentId()
  const { data, loading } = useQuery(AuthModuleGql.IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY, {
    variables: { deviceId },
    skip: !isLoggedIn || !deviceId,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })

  return {
    isSecureDeviceEnrolled: data?.isDeviceEnrolledForCurrentUser === true,
    isLoading: loading,
    checkIsDeviceEnrolled,
  }
}
