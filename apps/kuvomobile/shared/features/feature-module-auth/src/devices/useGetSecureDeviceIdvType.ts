import { useQuery } from '@kuvo/data-access-graphql'
import { IdentityVerificationType } from '@kuvo/shared-state'
import { AuthModuleGql } from '../data/AuthModuleGql'

/** The kind of identity verification that enrolling this phone requires. */
export function useGetSecureDeviceIdvType() {
  const { data, loading } = useQuery(AuthModuleGql.GET_SECURE_DEVICE_IDV_TYPE_QUERY, {
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  })
  return { idvType: data?.getUserIdvOptions?.idvType ?? IdentityVerificationType.HARD, isLoading: loading }
}
