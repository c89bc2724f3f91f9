// The library's door: one `export { Name } from './Name'` for each thing that others may use.

export { GET_MERCHANT_PROFILE_DATA_QUERY, GET_MERCHANT_PROFILE_LIST_DATA_QUERY } from './gql-operations/queries'
export { merchantIdOf } from './hooks/useMerchantRoute'
export { MerchantsModuleComponents } from './MerchantsModuleComponents'
export { MerchantsModuleHooks } from './MerchantsModuleHooks'
export { MerchantsModuleScreens } from './MerchantsModuleScreens'
export {
  addGeolocation,
  geolocationStore,
  geoSlice,
  setGeoPermissionsDenied,
  setIsGeoLoading,
} from './state/geoSlice'
