import { CarouselWrapper } from '@kuvo/shared-feature-product'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import {
  GET_MARKETPLACE_MERCHANT_PROFILE_PRODUCT_RECOMMENDATIONS_QUERY,
  GET_MERCHANT_PROFILE_STORE_RECOMMENDATIONS_QUERY,
} from '../../gql-operations/queries'
import { useScreenContext } from '../ScreenContext'

/** The rows that are configured for merchants' pages, with this merchant's products or with others like it. */
export function MerchantProfileRecommendationsFragment() {
  const { t } = useTranslation('feature-module-merchants', {
    keyPrefix: 'merchant-profile-v3.recommendations-fragment',
  })
  const styles = useStyles()
  const { merchant, merchantData, recommendations, handleProductsPress } = useScreenContext()
  const hasProducts = merchantData?.config?.marketplaceActive === true
  return recommendations.map((item) => {
    if (!hasProducts && item.recommendationType === 'products') return null
    const { category, collectionPosition, itemsAmountPerRequest } = item
    const variables = { allySlug: merchant.slug, category, itemsAmountPerRequest }
    return (
      <CarouselWrapper
        key={`${collectionPosition}${category}`}
        item={item}
        queryIdProducts={`product-recommendations-merchant-profile-${merchant.slug}`}
        queryGqlProducts={GET_MARKETPLACE_MERCHANT_PROFILE_PRODUCT_RECOMMENDATIONS_QUERY}
        variablesProducts={variables}
        keyVariableInputProducts="getMarketplaceMerchantProfileProductRecommendationsInput"
        keyVariableResponseDataProducts="getMarketplaceMerchantProfileProductRecommendations"
        queryIdStores={`store-recommendations-merchant-profile-${merchant.slug}`}
        queryGqlStores={GET_MERCHANT_PROFILE_STORE_RECOMMENDATIONS_QUERY}
        variablesStores={variables}
        keyVariableInputStores="getMarketplaceMerchantProfileStoreRecommendationsInput"
        keyVariableResponseDataStores="getMarketplaceMerchantProfileStoreRecommendations"
        renderRightButton={() => (
          <View style={styles.all}>
            <Button.Ghost size="sm" onPress={handleProductsPress}>
              {t('all')}
            </Button.Ghost>
          </View>
        )}
      />
    )
  })
}

const useStyles = makeStyles((theme) => ({ all: { marginTop: -theme.Spacing4, marginRight: theme.Spacing4 } }))
