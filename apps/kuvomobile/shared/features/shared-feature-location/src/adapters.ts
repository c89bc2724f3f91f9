import { type GqlClient, request } from '@kuvo/data-access-graphql'
import type { FindPlacesInput } from '@kuvo/shared-bff-util-documents'
import { FIND_PLACES, GET_LIST_DEPARTMENTS, GET_LIST_MUNICIPALITIES } from './documents'

export const findPlaces = async (gqlClient: GqlClient, input: FindPlacesInput) =>
  (await request(gqlClient, FIND_PLACES, { variables: { input }, failure: 'Failed getting place suggestions' }))
    .findPlaces

export async function getListDepartments(gqlClient: GqlClient) {
  const failure = 'Failed getting department list'
  const { listDepartments } = await request(gqlClient, GET_LIST_DEPARTMENTS, { mayBeCached: true, failure })
  // A list that isn't there is no empty one.
  if (!listDepartments) throw new Error(failure)
  return listDepartments.departments
}

export async function getListMunicipalities(gqlClient: GqlClient, departmentId: string) {
  const failure = 'Failed getting municipality list'
  const variables = { input: { departmentId } }
  const { listMunicipalities } = await request(gqlClient, GET_LIST_MUNICIPALITIES, {
    variables,
    mayBeCached: true,
    failure,
  })
  if (!listMunicipalities) throw new Error(failure)
  return listMunicipalities.municipalities
}
