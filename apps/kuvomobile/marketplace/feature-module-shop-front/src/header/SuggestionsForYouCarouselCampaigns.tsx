import { useInterestFreeIncentives } from '@kuvo/shared-feature-benefits'
import { BANNER_TYPE, BannerCarousel, type BannerItem, createBrazeBanner, onBannerPress } from '@kuvo/ui-banners'
import { WINDOW_WIDTH } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { use } from 'react'
import { View } from 'react-native'
import { useFetchSuggestionCampaigns } from '../data/queries/home'
import { useAppendFallbackBannerCampaigns } from '../home/useAppendFallbackBannerCampaigns'
import { SuggestionsForYouContext } from '../SuggestionsForYouContext'
import { StaticCarouselBanner } from './StaticCarouselBanner'

/** Campaigns for this person. A day without any has drawings. */
export function SuggestionsForYouCarouselCampaigns({ isInView }: { isInView: boolean }) {
  const styles = useStyles()
  const { data: received, isPending } = useFetchSuggestionCampaigns()
  const { data: cards = [] } = useAppendFallbackBannerCampaigns({ data: received })
  const hasInterestFree = useInterestFreeIncentives().length > 0
  const { data: banners } = useHidrateBannerCampaigns({
    cards: cards
      .map((item) => createBrazeBanner({ item }))
      // It leads to what somebody can buy without interest.
      .filter(({ layout }) => hasInterestFree || layout.type !== BANNER_TYPE.NEW_INCENTIVES),
  })
  if (isPending) {
    return (
      <View style={styles.place}>
        <Skeleton colorScheme="neutral_strong" style={styles.skeleton} />
      </View>
    )
  }
  if (banners.length === 0) {
    return (
      <View style={styles.place}>
        <StaticCarouselBanner />
      </View>
    )
  }
  return (
    <View style={styles.place}>
      <BannerCarousel
        list={banners}
        pageWidth={Math.min(WINDOW_WIDTH - 32, 400)}
        stayMs={5000}
        isInView={isInView}
        onClickActions={onBannerPress}
        onChangeCarousel={() => {}}
      />
    </View>
  )
}

/** A merchant's own banner carries the merchant's logo. */
function useHidrateBannerCampaigns({ cards }: { cards: BannerItem[] }) {
  const { useFetchMerchantList } = use(SuggestionsForYouContext)
  const merchantSlugList = cards.flatMap(({ layout, allySlug }) =>
    layout.type === BANNER_TYPE.SINGLE_MERCHANT && allySlug ? [allySlug] : [],
  )
  const { data, isError, isPending: isLoading } = useFetchMerchantList({ merchantSlugList })
  const profiles = data?.profileList ?? []
  const hydrated = cards.map((banner) => {
    if (banner.layout.type !== BANNER_TYPE.SINGLE_MERCHANT) return banner
    const merchant = profiles.find(({ slug }) => slug === banner.allySlug)
    return merchant ? { ...banner, image: { ...banner.image, subUri: merchant.logoUrl ?? undefined } } : banner
  })
  return { isError, isLoading, data: hydrated }
}

const useStyles = makeStyles((theme) => ({
  place: { marginTop: theme.Spacing24, marginHorizontal: theme.Spacing16 },
  skeleton: { width: '100%', height: 156, borderRadius: 8 },
}))
