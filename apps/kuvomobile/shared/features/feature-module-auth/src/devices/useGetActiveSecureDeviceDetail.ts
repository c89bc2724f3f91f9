import { useQuery } from '@kuvo/data-access-graphql'
import { useAuth } from '@kuvo/shared-state'
import { AuthModuleGql } from '../data/AuthModuleGql'

export const useGetActiveSecureDeviceDetail = () =>
  useQuery(AuthModuleGql.GET_ACTIVE_SECURE_DEVICE_DETAIL_QUERY, {
    skip: !useAuth().isLoggedIn,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })
