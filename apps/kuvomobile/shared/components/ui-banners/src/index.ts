// The library's door: one `export { Name } from './Name'` for each thing that others may use.

export { BannerCarousel } from './BannerCarousel'
export { BANNER_TYPE, BANNER_TYPE_SECTION, type BannerClickPayload, type BannerItem } from './banner'
export { CarouselSkeleton } from './CarouselSkeleton'
export { type ContentCardType, createBrazeBanner, isFallbackBannerId } from './createBrazeBanner'
export { AnnouncementsBanner } from './drawing/AnnouncementsBanner'
export { StopsGradient } from './drawing/StopsGradient'
export { getScreenNameFromUrl } from './getScreenNameFromUrl'
export { onBannerPress } from './onBannerPress'
export { useBannerData } from './useBannerData'
export { useBannerHandler } from './useBannerHandler'
