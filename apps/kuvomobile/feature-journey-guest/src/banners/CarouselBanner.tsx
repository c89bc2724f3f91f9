import { BannerCarousel, useBannerHandler } from '@kuvo/ui-banners'
import { useWindowDimensions } from 'react-native'

/** Each page leaves a part of the next one in sight. */
export function CarouselBanner() {
  const { list, onClickActions, onChangeCarousel } = useBannerHandler({ screenSection: 'HOME_PRIMARY' })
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
