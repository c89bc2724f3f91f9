import { useClientRecommendationsManager, useFetchMerchantList } from '@kuvo/shared-hooks'
import { useGeolocation } from './geolocation/useGeolocation'
import { useSetLocation } from './geolocation/useSetLocation'
import { useFetchMerchantProducts } from './hooks/useFetchMerchantProducts'
import { useGetStoreByName } from './hooks/useGetStoreByName'
import { useMerchantCountdown } from './hooks/useMerchantCountdown'
import { useGetMerchantProfile, useGetMerchantProfileData } from './hooks/useMerchantProfile'
import { useCheckStoreLocationsExist, useGetStoreLocations } from './hooks/useStoreLocations'
import { useFilterPhysicalStores } from './stores/hooks/useFilterPhysicalStores'

/** What other features ask about merchants. */
export const MerchantsModuleHooks = {
  get useGetMerchantProfileData() {
    return useGetMerchantProfileData
  },
  get useFetchMerchantList() {
    return useFetchMerchantList
  },
  get useFetchMerchantProducts() {
    return useFetchMerchantProducts
  },
  get useMerchantCountdown() {
    return useMerchantCountdown
  },
  get useCheckStoreLocationsExist() {
    return useCheckStoreLocationsExist
  },
  get useGetStoreLocations() {
    return useGetStoreLocations
  },
  get useGeolocation() {
    return useGeolocation
  },
  get useFilterPhysicalStores() {
    return useFilterPhysicalStores
  },
  get useSetLocation() {
    return useSetLocation
  },
  get useGetStoreByName() {
    return useGetStoreByName
  },
  get useClientRecommendationsManager() {
    return useClientRecommendationsManager
  },
  get useGetMerchantProfile() {
    return useGetMerchantProfile
  },
}
