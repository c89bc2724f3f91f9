import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation } from '@tanstack/react-query'
import { AuthModuleGql } from '../data/AuthModuleGql'
import { getEnrolmentId } from './deviceMetadata'

/** Enrols this phone with a passed identity verification. */
export function useUpdateEnrolledDevice() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: async ({ identityVerificationId }: { identityVerificationId: string }) => {
      const deviceId = getEnrolmentId()
      if (!deviceId) throw new Error('The phone has no identifier yet')
      const answer = await request(gqlClient, AuthModuleGql.UPDATE_ENROLLED_DEVICE_MUTATION, {
        variables: { updateSecureDeviceEnrollmentInput: { deviceId, identityVerificationId } },
        failure: 'Error updating secure device enrollment',
      })
      return answer.updateSecureDeviceEnrollmentV2
    },
  })
}
