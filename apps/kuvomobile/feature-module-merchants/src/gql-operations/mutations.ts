export {
  SetFavoriteMerchantDocument as SET_FAVORITE_MERCHANT_MUTATION,
  UpdateLocationDocument as SET_GEOLOCATION,
} from '@kuvo/shared-bff-util-documents'
