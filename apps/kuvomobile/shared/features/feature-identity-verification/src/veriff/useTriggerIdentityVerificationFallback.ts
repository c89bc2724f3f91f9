import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'

interface Fallback {
  identityVerificationId: string
  fallbackType: string
  reason: string
}

/** Moves a verification from the outside vendor to our own photos. */
export function useTriggerIdentityVerificationFallback(legalEntity: LegalEntity) {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: identityVerificationCacheKeys.fallback.all(),
    mutationFn: async (fallback: Fallback) => {
      const call = { gqlClient, legalEntity, ...fallback }
      const data = await IdentityVerificationAdapters.triggerIdentityVerificationFallback(call)
      const { received } = data.triggerIdentityVerificationFallback
      if (!received) throw new Error('Identity verification fallback was not received')
      return received
    },
  })
}
