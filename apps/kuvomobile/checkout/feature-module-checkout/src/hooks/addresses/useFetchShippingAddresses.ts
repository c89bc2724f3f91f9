import { useApolloClient } from '@kuvo/data-access-graphql'
import { useQuery } from '@tanstack/react-query'
import { getShippingAddresses } from '../../data/addresses'
import { useOwner } from '../owner'
import { addressesKey } from './addressesKey'

/** Where a client has things sent; a guest's addresses belong to the phone. */
export function useFetchShippingAddresses() {
  const gqlClient = useApolloClient()
  const owner = useOwner()
  const { data, error, isError, isPending, isRefetching, isSuccess, refetch } = useQuery({
    queryKey: addressesKey(owner),
    queryFn: () => getShippingAddresses({ gqlClient }),
  })
  return { data, error, isError, isPending, isRefetching, isSuccess, refetch }
}
