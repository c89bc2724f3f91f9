import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'
import { IdentityVerificationNotFoundError } from '../data/IdentityVerificationNotFoundError'

const MAX_RETRIES = 3

/** Looks for the verification of a reference. One that was just begun may take some seconds to be found. */
export function useVerifyExistingApplication(legalEntity: LegalEntity) {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: ['GetIdentityVerificationByReferenceId'],
    mutationFn: async (referenceId: string) => {
      const call = { gqlClient, legalEntity, referenceId }
      const data = await IdentityVerificationAdapters.getIdentityVerificationByReferenceId(call)
      const id = data.getIdentityVerificationByReferenceId?.id
      if (!id) throw new IdentityVerificationNotFoundError()
      return { ...data, getIdentityVerificationByReferenceId: { id } }
    },
    retry: (failures, error) => error instanceof IdentityVerificationNotFoundError && failures < MAX_RETRIES,
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 5000),
  })
}
