import { Installation } from '@kuvo/util-environment'

export const MapImage = require('./map_image.png')
export const MerchantFallbackImage = require('./merchant_fallback_image.png')
export const MerchantInfoBannerImageUrl = `${Installation.STATIC_IMAGES_URL}/marketplace/merchant-profile/info.png`
export const DiscountsImageUrl = `${Installation.STATIC_IMAGES_URL}/marketplace/free-shipping/discounts.png`
