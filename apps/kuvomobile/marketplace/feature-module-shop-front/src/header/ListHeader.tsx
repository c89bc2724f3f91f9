import { SHOP_FEATURE_TOGGLES, useDynamicToggle } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'
import { CategoriesCarousel } from '../categories/CategoriesCarousel'
import { useMarketplaceHome } from '../home/useMarketplaceHome'
import { LiveShopping } from '../live/LiveShopping'
import { SuggestionsForYouCarouselCampaigns } from './SuggestionsForYouCarouselCampaigns'
import { ValuePropositionsSection } from './ValuePropositionsSection'

interface ListHeaderProps extends ViewProps {
  /** False once the list is scrolled past it: then nothing in here moves by itself. */
  isInView: boolean
}

/** What stands above everything that the shop recommends. */
export function ListHeader({ isInView, style, ...rest }: ListHeaderProps) {
  const styles = useStyles()
  const hasLiveShopping = useDynamicToggle({ toggleName: SHOP_FEATURE_TOGGLES.IS_LIVE_SHOPPING_ENABLED })
  const hasCampaigns = useClientToggle(SHOP_FEATURE_TOGGLES.ENABLE_CAROUSEL_CAMPAIGN_BANNERS_RELEASE)
  const { carouselCategories, newMarketplaceHomeEnabled } = useMarketplaceHome()
  return (
    <View {...rest} style={[styles.header, style]}>
      {hasLiveShopping && <LiveShopping isInView={isInView} />}
      {newMarketplaceHomeEnabled && <CategoriesCarousel categories={carouselCategories} />}
      {newMarketplaceHomeEnabled && <ValuePropositionsSection />}
      {hasCampaigns && <SuggestionsForYouCarouselCampaigns isInView={isInView} />}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ header: { gap: theme.Spacing16, paddingTop: theme.Spacing16 } }))
