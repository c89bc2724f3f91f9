import { useApolloClient } from '@kuvo/data-access-graphql'
import type { AccountProcessType } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { Adapters } from './adapters'

/** What somebody has to pass before the server does this for them. */
export function useAccountProcessValidationSteps({
  accountId,
  type,
}: {
  accountId: string
  type?: AccountProcessType
}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...depositsCacheKeys.account.processValidationSteps.all(), accountId, type],
    queryFn: () =>
      Adapters.getAccountProcessValidationStepsAdapter(gqlClient, {
        input: { accountId, type: type as AccountProcessType },
      }),
    select: ({ getAccountProcessValidationSteps }) => getAccountProcessValidationSteps,
    enabled: Boolean(accountId && type),
    refetchOnWindowFocus: 'always',
  })
}
