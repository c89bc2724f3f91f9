import { getStoreLogoUrl, RECOMMENDATION_TYPE, StoreCard } from '@kuvo/shared-feature-product'
import { useMemo } from 'react'
import type { PartProps } from './PartProps'
import { TitledRow } from './Row'

export function StoreRecommendationsCarousel(part: PartProps) {
  const { title, subsectionId, subsectionOrder, textColor } = part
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
  return (
    <TitledRow
      {...part}
      testID="store-recommendations-carousel"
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
    />
  )
}
