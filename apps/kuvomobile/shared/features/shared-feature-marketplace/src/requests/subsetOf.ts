import type { UseQueryResult } from '@tanstack/react-query'

/** What screens read of a query. */
export const subsetOf = <Data>(query: UseQueryResult<Data>) => {
  const { data, error, isError, isPending, isRefetching, isSuccess, refetch } = query
  return { data, error, isError, isPending, isRefetching, isSuccess, refetch }
}
