import { type ClientRecommendation, isClientRecommendationShown } from '@kuvo/shared-hooks'
import { View } from 'react-native'
import type { AddDocument, RemoveDocument } from '../favorites/services'
import { RECOMMENDATION_TYPE } from '../vocabulary'
import { ProductCarousel } from './ProductCarousel'
import { StoreCarousel } from './StoreCarousel'
import type { RecommendationQuery } from './services'

type Document = RecommendationQuery['queryGql']

interface CarouselWrapperProps {
  /** As the flag service configures it. */
  item?: ClientRecommendation | null
  /** Its place on the screen. */
  index?: number
  isVisible?: boolean
  queryIdProducts?: string
  queryGqlProducts?: Document
  variablesProducts?: object
  keyVariableInputProducts?: string
  keyVariableResponseDataProducts?: string
  queryIdStores?: string
  queryGqlStores?: Document
  variablesStores?: object
  keyVariableInputStores?: string
  keyVariableResponseDataStores?: string
  queryGqlAddFavoriteMutation?: AddDocument
  queryGqlRemoveFavoriteMutation?: RemoveDocument
  renderRightButton?: () => React.ReactNode
  gcTime?: number
}

/** One configured carousel, of products or of stores, while it is to be shown. */
export function CarouselWrapper({ item, index, isVisible, renderRightButton, gcTime, ...own }: CarouselWrapperProps) {
  // Memoised, its dates would be looked at once.
  'use no memo'
  if (!isClientRecommendationShown(item)) return null

  const { queryIdProducts, queryGqlProducts, keyVariableInputProducts, keyVariableResponseDataProducts } = own
  if (
    item.recommendationType === RECOMMENDATION_TYPE.PRODUCTS &&
    queryGqlProducts &&
    queryIdProducts &&
    keyVariableInputProducts &&
    keyVariableResponseDataProducts
  ) {
    return (
      <View testID="test-products-carousel">
        <ProductCarousel
          hasFavorite
          item={item}
          index={index}
          isVisible={isVisible}
          queryId={queryIdProducts}
          queryGql={queryGqlProducts}
          variables={own.variablesProducts}
          keyVariableInput={keyVariableInputProducts}
          keyVariableResponseData={keyVariableResponseDataProducts}
          queryGqlAddFavoriteMutation={own.queryGqlAddFavoriteMutation}
          queryGqlRemoveFavoriteMutation={own.queryGqlRemoveFavoriteMutation}
          renderRightButton={renderRightButton}
          gcTime={gcTime}
        />
      </View>
    )
  }

  const { queryIdStores, queryGqlStores, keyVariableInputStores, keyVariableResponseDataStores } = own
  if (
    item.recommendationType === RECOMMENDATION_TYPE.STORES &&
    queryGqlStores &&
    queryIdStores &&
    keyVariableInputStores &&
    keyVariableResponseDataStores
  ) {
    return (
      <View testID="test-stores-carousel">
        <StoreCarousel
          item={item}
          queryId={queryIdStores}
          queryGql={queryGqlStores}
          variables={own.variablesStores}
          keyVariableInput={keyVariableInputStores}
          keyVariableResponseData={keyVariableResponseDataStores}
          gcTime={gcTime}
        />
      </View>
    )
  }
  return null
}
