import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { SI_SOURCE, useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { getStoreLogoUrl } from '@kuvo/shared-feature-product'
import { type ClientRecommendation, useRecommendationsAmpliEvents } from '@kuvo/shared-hooks'
import { getScreenSize, Touchable } from '@kuvo/ui-components'
import { Skeleton, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon } from '@kuvo/ui-kit'
import { usePictureFailure } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { Image } from 'expo-image'
import { useEffect } from 'react'
import { View } from 'react-native'
import { getOptimizedImageUrl } from './getOptimizedImageUrl'
import { NextPageLoader } from './NextPageLoader'
import { useTellOutcome, type WithOutcome } from './rowOutcome'
import { STORE_LOGOS_SIZE } from './STORE_LOGOS_SIZE'
import { SuggestionsCarousel } from './SuggestionsCarousel'
import { useFetchSuggestionsForYouStores } from './useFetchSuggestionsForYouStores'

export type StoresRow = ClientRecommendation & { rowNumber?: number }
type Store = ReturnType<typeof useFetchSuggestionsForYouStores>['stores'][number]

/** Stores that the server picks for one row. Without any, the row isn't there. */
export function SuggestionsForYouCarouselStores({ rowItem, onOutcome }: WithOutcome & { rowItem: StoresRow }) {
  const { rowNumber = rowItem.collectionPosition, title } = rowItem
  const { stores, isLoading, isError, isFetchingNextPage, fetchNext } = useFetchSuggestionsForYouStores({ rowNumber })
  useTellOutcome({ count: stores.length, isError, isLoading }, onOutcome)
  const open = useOpenStore(rowItem)
  if (isLoading) return <LoadingState />
  if (stores.length === 0) return null
  return (
    <SuggestionsCarousel
      sectionTitle={title}
      data={stores}
      keyExtractor={({ slug }, index) => `${index}-${slug}`}
      renderItem={({ item: store, index }) => (
        <Touchable aria-label={store.name} onPress={() => open(store, index)}>
          <StoreLogo store={store} />
        </Touchable>
      )}
      onEndReachedThreshold={0.1}
      onEndReached={fetchNext}
      ListFooterComponent={isFetchingNextPage ? NextPageLoader : undefined}
    />
  )
}

function useOpenStore(rowItem: StoresRow) {
  const navigation = useKuvoNavigation()
  const { fromStore } = useShoppingIntent()
  const { AMPLI_SELECT_SELLER } = useRecommendationsAmpliEvents()
  return (store: Store, index: number) => {
    const storeName = (store.oms?.sellers?.[0]?.name ?? store.name ?? '').toLowerCase()
    fromStore.data({ allySlug: store.slug, component: 'Marketplace', source: SI_SOURCE.STORE }).generate()
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, {
      merchantSlug: store.slug,
      storeName,
    })
    AMPLI_SELECT_SELLER({ store, index, componentTemplate: rowItem })
  }
}

function StoreLogo({ store: { slug, name, logos } }: { store: Store }) {
  const styles = useStyles()
  const { url } = getStoreLogoUrl(logos)
  const [hasFailed, reportFailure] = usePictureFailure(url)
  useEffect(() => {
    if (url || !name) return
    AppSessionMonitor.captureException(new Error(`Store "${name}" has no valid logo URL available`), {
      extra: { storeSlug: slug, storeName: name },
    })
  }, [url, name, slug])
  if (url && !hasFailed) {
    const uri = getOptimizedImageUrl(url, STORE_LOGOS_SIZE[getScreenSize()])
    return <Image source={{ uri }} recyclingKey={uri} contentFit="cover" onError={reportFailure} style={styles.logo} />
  }
  return (
    <View style={[styles.logo, styles.nameless]}>
      <Icon name="storefront" color="neutral" intensity="400" />
      <Typography variant="CaptionXsDefault" color="ColorTextBaseWeakest" numberOfLines={2} style={styles.name}>
        {name}
      </Typography>
    </View>
  )
}

function LoadingState() {
  const styles = useStyles()
  return (
    <View style={styles.loading}>
      {[0, 1, 2, 3, 4, 5].map((place) => (
        <Skeleton key={place} colorScheme="neutral_strong" style={styles.skeleton} />
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  logo: {
    width: theme.Size80,
    height: theme.Size80,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.ColorBorderBaseWeak,
  },
  nameless: { alignItems: 'center', justifyContent: 'center', gap: theme.Spacing4, paddingHorizontal: theme.Spacing8 },
  name: { textAlign: 'center' },
  loading: {
    flexDirection: 'row',
    gap: theme.Spacing12,
    marginTop: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  skeleton: { width: 74, height: 74, flexShrink: 0 },
}))
