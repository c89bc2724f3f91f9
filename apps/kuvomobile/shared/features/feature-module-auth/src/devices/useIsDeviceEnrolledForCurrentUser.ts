import { useQuery } from '@kuvo/data-access-graphql'
import { useAuth } from '@kuvo/shared-state'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { getEnrolmentId } from './deviceMetadata'

/** Whether this phone is the secure device of whoever is logged in. */
export function useIsDeviceEnrolledForCurrentUser() {
  // Memoised, the identifier would be read once.
  'use no memo'
  const { isLoggedIn } = useAuth()
  const deviceId = getEnrolmentId()
  const { data, loading, refetch } = useQuery(AuthModuleGql.IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY, {
    variables: { deviceId },
    skip: !isLoggedIn || !deviceId,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })

  /** Asks the server again, also while nobody is marked as logged in. Rejects when it can't be asked. */
  async function checkIsDeviceEnrolled() {
    const currentId = getEnrolmentId()
    if (!currentId) return false
    const answer = await refetch({ deviceId: currentId })
    if (answer.error && !answer.data) throw answer.error
    return answer.data?.isDeviceEnrolledForCurrentUser === true
  }

  return {
    isSecureDeviceEnrolled: data?.isDeviceEnrolledForCurrentUser === true,
    isLoading: loading,
    checkIsDeviceEnrolled,
  }
}
