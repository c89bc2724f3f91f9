/*
 * Reads the four lists behind the address form and turns them into dropdown entries. Departments
 * and street types are asked for at once; municipalities wait for the department's id, and
 * neighborhoods for the municipality's.
 */
import { useApolloClient } from '@kuvo/data-access-graphql'
import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import {
  getListDepartments,
  getListMunicipalities,
  getListNeighborhoods,
  getListStreetPrincipalTypes,
} from '../../../data/addresses'

interface Place {
  id: string
  name: string
}

/**
 * Gives undefined both while the list is loading and when no entry has this name.
 */
const idOf = (places: readonly Place[] | undefined, name: string) => places?.find((place) => place.name === name)?.id

/** Addresses hold names, so that is what is chosen. */
const itemsOf = <Each extends { name: string }>(places: readonly Each[] = []) =>
  places.map((place) => ({ ...place, label: place.name, value: place.name }))

/** What the form offers for this department and this municipality. */
export function useAddressLists({ state, city }: { state: string; city: string }) {
  const gqlClient = useApolloClient()
  const departments = useQuery({
    queryKey: checkoutCacheKeys.departments.all(),
    queryFn: async () => (await getListDepartments({ gqlClient })).departments,
  })
  const streetTypes = useQuery({
    queryKey: checkoutCacheKeys.streetTypes.all(),
    queryFn: async () => (await getListStreetPrincipalTypes({ gqlClient })).streetPrincipalTypes,
  })
  // The form knows names but the server wants ids. An empty id keeps the next query from running,
  // so an address that is being changed fills its lists one after the other, as each id is found.
  const departmentId = idOf(departments.data, state) ?? ''
  const municipalities = useQuery({
    queryKey: checkoutCacheKeys.municipalities.detail(departmentId),
    queryFn: async () => (await getListMunicipalities({ gqlClient, input: { departmentId } })).municipalities,
    enabled: departmentId !== '',
  })
  const municipalityId = idOf(municipalities.data, city) ?? ''
  const neighborhoods = useQuery({
    queryKey: checkoutCacheKeys.neighborhoods.detail(municipalityId),
    queryFn: async () => (await getListNeighborhoods({ gqlClient, input: { municipalityId } })).neighborhoods,
    enabled: municipalityId !== '',
  })
  // A loading error means that there is no data at all; a list that was read before and fails to
  // refresh doesn't count as failed.
  const lists = [departments, streetTypes, municipalities, neighborhoods]
  return {
    statesDropdownData: itemsOf(departments.data),
    citiesDropdownData: itemsOf(municipalities.data),
    neighborhoodsDropdownData: itemsOf(neighborhoods.data),
    streetTypesDropdownData: (streetTypes.data ?? []).map(({ name, value }) => ({ label: name, value })),
    hasFailed: lists.some(({ isLoadingError }) => isLoadingError),
    // Lists that did arrive are left alone.
    readAgain() {
      for (const { isLoadingError, refetch } of lists) if (isLoadingError) void refetch()
    },
  }
}
