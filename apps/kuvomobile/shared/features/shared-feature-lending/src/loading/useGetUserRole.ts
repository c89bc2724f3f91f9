import { useQuery } from '@kuvo/data-access-graphql'
import { GetUserRoleDocument } from '@kuvo/shared-bff-util-documents'

export const useGetUserRole = () => useQuery(GetUserRoleDocument, { fetchPolicy: 'no-cache' })
