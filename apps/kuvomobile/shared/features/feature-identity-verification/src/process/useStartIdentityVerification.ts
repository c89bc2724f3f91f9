import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity, StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'
import { begunReferences } from './begunReferences'

export function useStartIdentityVerification(legalEntity: LegalEntity) {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (identityVerification: StartIdentityVerificationInput) =>
      IdentityVerificationAdapters.startIdentityVerification({
        gqlClient,
        legalEntity,
        identityVerification,
        idempotencyKey: begunReferences.keyFor(identityVerification.referenceId),
      }),
  })
}
