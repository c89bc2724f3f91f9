import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity, StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'
import { begunReferences } from './begunReferences'

export function useStartIdentityVerification(legalEntity: LegalEntity) {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (identityVerification: StartIdentityVerificationInput) =>
      begunReferences.create(identityVerification.referenceId, async (idempotencyKey) => {
        const call = { gqlClient, legalEntity, identityVerification, idempotencyKey }
        const created = await IdentityVerificationAdapters.startIdentityVerification(call)
        if (!created) throw new Error('Nobody knows whether a verification has begun')
        return created
      }),
  })
}
