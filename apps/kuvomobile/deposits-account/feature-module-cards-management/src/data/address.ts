import { useApolloClient } from '@kuvo/data-access-graphql'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useDepositsAccount } from '@kuvo/shared-state'
import { timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import { Adapters } from './adapters'

const { address } = depositsCacheKeys

/** Where the account's owner lives, as far as it's known. */
export function useClientInformationAddress() {
  const { accountId } = useDepositsAccount()
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...address.clientInformation.all(), accountId],
    queryFn: () => Adapters.getClientInformationAddress(gqlClient, { accountId }),
    enabled: Boolean(accountId),
  })
}

/** The options of a field; none while there is no answer. */
export function useListDepartments() {
  const gqlClient = useApolloClient()
  const departments = useQuery({
    queryKey: address.departments.all(),
    queryFn: () => Adapters.listDepartments(gqlClient),
    select: (places) => places.map(({ id, name }) => ({ value: id, label: name })),
    staleTime: timeToMilliseconds(1),
  })
  return { ...departments, data: departments.data ?? [] }
}
