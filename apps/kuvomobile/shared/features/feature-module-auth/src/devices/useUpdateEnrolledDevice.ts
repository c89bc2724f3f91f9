import { handleGraphQLErrors, useApolloClient } from '@kuvo/data-access-graphql'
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
      const answer = await gqlClient.mutate({
        mutation: AuthModuleGql.UPDATE_ENROLLED_DEVICE_MUTATION,
        variables: { updateSecureDeviceEnrollmentInput: { deviceId, identityVerificationId } },
        errorPolicy: 'all',
      })
      return handleGraphQLErrors(answer, 'Error updating secure device enrollment')?.updateSecureDeviceEnrollmentV2
    },
  })
}
