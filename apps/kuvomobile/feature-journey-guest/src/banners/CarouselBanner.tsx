import { BannerCarousel } from '@kuvo/ui-banners'
import { useWindowDimensions } from 'react-native'
import { useBannerHandler } from './useBannerHandler'

/** Each page leaves a part of the next one in sight. */
export function CarouselBanner() {
  const { list, onClickActions, onChangeCarousel } = useBannerHandler()
  const { width } = useWindowDimensions()
  return (
    <BannerCarousel
      list={list}
      pageWidth={Math.min(width - 68, 400)}
      onClickActions={onClickActions}
      onChangeCarousel={onChangeCarousel}
    />
  )
}
