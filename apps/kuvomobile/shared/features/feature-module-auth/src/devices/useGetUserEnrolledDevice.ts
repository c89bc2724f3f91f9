import { useQuery } from '@kuvo/data-access-graphql'
import { AuthModuleGql } from '../data/AuthModuleGql'

export const useGetUserEnrolledDevice = () =>
  useQuery(AuthModuleGql.GET_USER_ENROLLED_DEVICE_QUERY, { fetchPolicy: 'no-cache', errorPolicy: 'all' })
