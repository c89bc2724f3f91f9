import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'

const ASK_AGAIN_MS = 2000

interface Poll {
  legalEntity: LegalEntity
  isActive: boolean
  identityVerificationId: string
  thirdPartyIdvStarted?: boolean
}

/** Asks the server again and again which screen comes next. */
export function useIdentityVerificationQuery({
  legalEntity,
  isActive,
  identityVerificationId,
  thirdPartyIdvStarted = false,
}: Poll) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...identityVerificationCacheKeys.screen.details(identityVerificationId), thirdPartyIdvStarted],
    queryFn: () =>
      IdentityVerificationAdapters.getIdentityVerificationJourneyScreen({
        gqlClient,
        legalEntity,
        identityVerificationId,
        thirdPartyIdvStarted,
      }),
    enabled: Boolean(isActive && identityVerificationId && legalEntity),
    refetchInterval: isActive && ASK_AGAIN_MS,
  })
}
