import { getGqlClientInstance, request } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { getEnrolmentId } from './deviceMetadata'

/**
 * Asks the server whether this phone is the secure device of whoever is logging in, also while nobody is marked as
 * logged in. Rejects when it can't be asked.
 */
export async function checkIsDeviceEnrolled() {
  const deviceId = getEnrolmentId()
  if (!deviceId) return false
  const answer = await request(getGqlClientInstance(), AuthModuleGql.IS_DEVICE_ENROLLED_FOR_CURRENT_USER_QUERY, {
    variables: { deviceId },
    failure: 'Error checking device enrollment',
    partial: true,
  })
  return answer.isDeviceEnrolledForCurrentUser === true
}
