import { type GqlClient, useApolloClient } from '@kuvo/data-access-graphql'
import { RegisterLegalConsents } from '@kuvo/data-access-legal-consents'
import type { LegalConsentInput, LegalEntity } from '@kuvo/shared-bff-util-documents'
import { useMutation } from '@tanstack/react-query'

interface Registration {
  legalConsents: LegalConsentInput[]
  legalEntity: LegalEntity
}

/** Registers consents for one company. Whatever isn’t registered in the end fails, and `onCompleted` stays silent. */
export function useRegisterLegalConsents() {
  const gqlClient = useApolloClient()
  const { mutateAsync, isPending } = useMutation({
    mutationFn: async ({ legalConsents, legalEntity }: Registration) => ({
      data: await RegisterLegalConsents({ gqlClient, legalConsents }, legalEntity),
    }),
  })

  async function registerConsents(
    legalConsents: LegalConsentInput[],
    legalEntity: LegalEntity,
    options?: { onCompleted?: () => void },
  ) {
    const result = await mutateAsync({ legalConsents, legalEntity })
    readShownConsentsAgain(gqlClient)
    options?.onCompleted?.()
    return result
  }

  return { registerConsents, isLoading: isPending }
}

function readShownConsentsAgain(gqlClient: GqlClient) {
  for (const query of gqlClient.getObservableQueries()) {
    // A screen that can’t read them again keeps what it shows.
    if (query.queryName === 'GetLegalConsents') query.refetch().catch(() => {})
  }
}
