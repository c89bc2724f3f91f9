/*
 * Shows recommended stores as cards in a row under a title. Unlike the row of products it has no
 * link to more and no favourites; further items come through the same `Row` callbacks.
 */
import { getStoreLogoUrl, RECOMMENDATION_TYPE, StoreCard } from '@kuvo/shared-feature-product'
import { useMemo } from 'react'
import { View } from 'react-native'
import type { PartProps } from './ContentSection'
import { Row, RowHeader } from './Row'

export function StoreRecommendationsCarousel({
  title,
  items,
  subsectionId,
  subsectionOrder,
  textColor,
  onLoadMore,
  isLoadingMore,
}: PartProps) {
  /** For analytics: it stays the same, so that no card is drawn again for it. */
  const itemCarousel = useMemo(
    () => ({
      title: title ?? '',
      category: subsectionId,
      collectionPosition: subsectionOrder,
      isEnabled: true,
      startDate: null,
      endDate: null,
      hasPagination: true,
      // No limit.
      maxItemsToShow: 0,
      itemsAmountPerRequest: 5,
      recommendationType: RECOMMENDATION_TYPE.STORES,
      shouldHideOnError: false,
    }),
    [title, subsectionId, subsectionOrder],
  )
  // An item without a store draws nothing, and a store without a logo address passes an empty text
  // as its image. `itemCarousel` is built above, outside `renderItem`, so the cards share one
  // object, renewed only when the title, the subsection or its order changes.
  return (
    <View>
      <RowHeader title={title} textColor={textColor} />
      <Row
        testID="store-recommendations-carousel"
        items={items}
        keyOf={({ id }) => id}
        renderItem={({ store }, index) =>
          store && (
            <StoreCard
              image={getStoreLogoUrl(store.logos).url ?? ''}
              item={store}
              index={index}
              itemCarousel={itemCarousel}
              textColor={textColor}
            />
          )
        }
        onLoadMore={onLoadMore}
        isLoadingMore={isLoadingMore}
      />
    </View>
  )
}
