import { useApolloClient } from '@kuvo/data-access-graphql'
import { timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import { getListDepartments, getListMunicipalities } from './adapters'

const LIST_DEPARTMENTS_QUERY_KEY = 'featureLocationsQueryListDepartments'
const LIST_MUNICIPALITIES_QUERY_KEY = 'featureLocationsQueryListMunicipalities'

const toOptions = (places: readonly { id: string; name: string }[]) =>
  places.map(({ id, name }) => ({ value: id, label: name }))

/** The options of a field. A list that failed never throws: what was typed beside it stays, and `FailedLists` says so. */
export function useListDepartments() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [LIST_DEPARTMENTS_QUERY_KEY],
    queryFn: () => getListDepartments(gqlClient),
    select: toOptions,
    staleTime: timeToMilliseconds(1),
  })
}

export function useListMunicipality(departmentId = '') {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [LIST_MUNICIPALITIES_QUERY_KEY, departmentId],
    queryFn: () => getListMunicipalities(gqlClient, departmentId),
    select: toOptions,
    staleTime: timeToMilliseconds(1),
    enabled: departmentId !== '',
  })
}
