import { usePersonKey } from '@kuvo/shared-feature-marketplace'
import { ProductCard, useAddProductFavorite, useRemoveProductFavorite } from '@kuvo/shared-feature-product'
import type { ClientRecommendation } from '@kuvo/shared-hooks'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useFetchProductRecommendations } from '../data/queries/recommendations'
import { NextPageLoader } from './NextPageLoader'
import { useTellOutcome, type WithOutcome } from './rowOutcome'
import { SuggestionsCarousel } from './SuggestionsCarousel'

/** Products that the server picks for one row. Without any, the row isn't there. */
export function SuggestionsForYouCarouselProducts({
  rowItem,
  onOutcome,
}: WithOutcome & { rowItem: ClientRecommendation }) {
  const { category, collectionPosition, title } = rowItem
  const styles = useStyles()
  const { data, isLoading, isError, isFetchingNextPage, fetchNext } = useFetchProductRecommendations(rowItem)
  useTellOutcome({ count: data?.products.length ?? 0, isError, isLoading }, onOutcome)
  const entry = {
    queryKey: marketplaceCacheKeys.productRecommendations.detail(usePersonKey(), category, collectionPosition),
  }
  const { mutate: add } = useAddProductFavorite(entry)
  const { mutate: remove } = useRemoveProductFavorite(entry)
  if (isLoading) {
    return (
      <View style={styles.loading}>
        {[0, 1, 2].map((place) => (
          <Skeleton key={place} colorScheme="neutral_strong" style={styles.skeleton} />
        ))}
      </View>
    )
  }
  if (!data?.products.length) return null
  return (
    <SuggestionsCarousel
      sectionTitle={title}
      data={data.products}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      renderItem={({ item: product, index }) => (
        <ProductCard
          isLow
          product={product}
          index={index}
          itemCarousel={rowItem}
          onFavorite={({ id, isFavorite }) => (isFavorite ? remove(id) : add(id))}
        />
      )}
      initialNumToRender={3}
      onEndReachedThreshold={0.5}
      onEndReached={fetchNext}
      ListFooterComponent={isFetchingNextPage ? NextPageLoader : undefined}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  loading: { flexDirection: 'row', gap: theme.Spacing12, paddingLeft: theme.Spacing16, overflow: 'hidden' },
  skeleton: { width: 164, height: 200, borderRadius: 24, flexShrink: 0 },
}))
