/*
 * Reads the products of one subsection by its id and shows them in a row, under an optional title
 * and an optional link to all of them. A loader holds the place while they are pending. If none
 * come, the section goes as a whole, so no title is left above an empty row.
 */
import { MarketplaceModuleComponents, MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { type HomeAction, handleMarketplaceHomeAction } from '@kuvo/feature-module-shop-front'
import { Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CarouselTitle } from './layout'

/**
 * The title and the action may be null as well as absent, and both cases leave them out.
 */
interface SubsectionProductCarouselProps {
  id: string
  title?: string | null
  /** Leads to all of them. */
  action?: HomeAction | null
}

/** Products that the shop recommends. Nobody misses them when they can't be read. */
export function SubsectionProductCarousel({ id, title, action }: SubsectionProductCarouselProps) {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const { data: products, isPending } = MarketplaceModuleHooks.useSubsectionProducts(id)
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // An empty list and a failed request without data both end here.
  if (!isPending && !products?.length) return null
  return (
    <View>
      <View style={styles.heading}>
        {title ? <CarouselTitle>{title}</CarouselTitle> : null}
        {action && (
          <Text.Interactive
            variant="large"
            color="interactive"
            onPress={() => handleMarketplaceHomeAction(navigation, action)}
            style={styles.all}
          >
            {t('all')}
          </Text.Interactive>
        )}
      </View>
      {products ? (
        <MarketplaceModuleComponents.ProductsRow products={products} />
      ) : (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
    </View>
  )
}

/**
 * The automatic margin pushes the link to the right edge even when there is no title to its left.
 */
const useStyles = makeStyles((theme) => ({
  heading: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: theme.Spacing12 },
  all: { marginLeft: 'auto', marginRight: theme.Spacing24 },
  loader: { height: 200, alignItems: 'center', justifyContent: 'center' },
}))
