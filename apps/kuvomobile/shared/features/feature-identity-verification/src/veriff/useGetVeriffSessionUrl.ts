import { useApolloClient } from '@kuvo/data-access-graphql'
import type { LegalEntity } from '@kuvo/shared-bff-util-documents'
import { identityVerificationCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { IdentityVerificationAdapters } from '../data/IdentityVerificationAdapters'

/** Where the outside vendor takes the photos. */
export function useGetVeriffSessionUrl(
  legalEntity: LegalEntity | undefined,
  identityVerificationId: string,
  disabled: boolean,
) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: identityVerificationCacheKeys.veriffSessionUrl.details(identityVerificationId),
    queryFn: async () => {
      if (!legalEntity) throw new Error('Veriff session URL not available')
      const call = { gqlClient, legalEntity, identityVerificationId }
      const { getVeriffSessionUrl: session } = await IdentityVerificationAdapters.getVeriffSessionUrl(call)
      if (!session.sessionUrl) throw new Error('Veriff session URL not available')
      return { sessionUrl: session.sessionUrl, identityVerificationType: session.identityVerificationType }
    },
    enabled: Boolean(identityVerificationId && legalEntity && !disabled),
    retry: 3,
    retryDelay: (failures) => Math.min(2000 * 2 ** failures, 30_000),
  })
}
