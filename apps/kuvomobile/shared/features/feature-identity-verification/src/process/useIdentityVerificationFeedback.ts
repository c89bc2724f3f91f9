import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQuery } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'

interface About {
  legalEntity: LegalEntity
  identityVerificationId: string
}

/** Which photos are to be taken again, and why. */
export function useIdentityVerificationFeedback({ legalEntity, identityVerificationId }: About) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: identityVerificationCacheKeys.feedback.details(identityVerificationId),
    queryFn: () =>
      IdentityVerificationAdapters.getIdentityVerificationFeedback({ gqlClient, legalEntity, identityVerificationId }),
    enabled: Boolean(legalEntity && identityVerificationId),
  })
}

/** Tells the server that the person has read it. */
export function useAcknowledgeIdentityVerificationFeedback() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationFn: (feedback: About & { userId: string }) =>
      IdentityVerificationAdapters.acknowledgeIdentityVerificationFeedback({ gqlClient, ...feedback }),
  })
}
