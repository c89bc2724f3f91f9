import { type GqlClient, useApolloClient } from '@kuvo/data-access-graphql'
import { timeToMilliseconds } from '@kuvo/util-dates'
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { getListDepartments, getListMunicipalities } from './adapters'

const LIST_DEPARTMENTS_QUERY_KEY = 'featureLocationsQueryListDepartments'
const LIST_MUNICIPALITIES_QUERY_KEY = 'featureLocationsQueryListMunicipalities'

const toOptions = (places: readonly { id: string; name: string }[]) =>
  places.map(({ id, name }) => ({ value: id, label: name }))

const departmentsQuery = (gqlClient: GqlClient) =>
  queryOptions({
    queryKey: [LIST_DEPARTMENTS_QUERY_KEY],
    queryFn: () => getListDepartments(gqlClient),
    staleTime: timeToMilliseconds(1),
  })

const municipalitiesQuery = (gqlClient: GqlClient, departmentId: string) =>
  queryOptions({
    queryKey: [LIST_MUNICIPALITIES_QUERY_KEY, departmentId],
    queryFn: () => getListMunicipalities(gqlClient, departmentId),
    staleTime: timeToMilliseconds(1),
  })

/** The options of a field. A list that failed never throws: what was typed beside it stays, and `FailedLists` says so. */
export const useListDepartments = () => useQuery({ ...departmentsQuery(useApolloClient()), select: toOptions })

export const useListMunicipality = (departmentId = '') =>
  useQuery({
    ...municipalitiesQuery(useApolloClient(), departmentId),
    select: toOptions,
    enabled: departmentId !== '',
  })

/** Lists call the capital “Bogotá, D. C.”, and maps “Bogotá”. */
const plain = (name?: string | null) =>
  (name ?? '')
    .replace(/,?\s+D\.?\s*C\.?$/i, '')
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase()

/**
 * Finds the options that a found place stands for: it tells names, and forms send ids. Nothing when the lists have no
 * such place; it fails when they can't be read.
 */
export function useFindMunicipality() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return async (place: { department?: string | null; municipality?: string | null }) => {
    const called = (name?: string | null) => (option: { label: string }) => plain(option.label) === plain(name)
    const departments = toOptions(await queryClient.fetchQuery(departmentsQuery(gqlClient)))
    const department = departments.find(called(place.department))
    if (!department) return
    const municipalities = toOptions(await queryClient.fetchQuery(municipalitiesQuery(gqlClient, department.value)))
    const municipality = municipalities.find(called(place.municipality))
    return municipality && { department, municipality }
  }
}
