import { CarouselWrapper } from '@kuvo/shared-feature-product'
import { SceneWindow } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { CheckoutRoutes, FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView, View, type ViewProps } from 'react-native'
import { REMOVE_FAVORITE_MUTATION, SAVE_FAVORITE_MUTATION } from '../../../data/mutations'
import { GET_PRODUCT_RECOMMENDATIONS_QUERY } from '../../../data/queries'
import { useClientRecommendationsManager } from '../../../hooks/recommendations/useClientRecommendationsManager'

type Frame = Omit<ViewProps, 'children'>

/** `bottomMargin` is what the tabs lie over. */
export function EmptyState({ bottomMargin = 24 }: { bottomMargin?: number }) {
  return (
    <ScrollView contentContainerStyle={[useStyles().page, { paddingBottom: bottomMargin }]}>
      <EmptyCartContent />
      <EmptyCartCarousel />
    </ScrollView>
  )
}

export function EmptyCartContent({ style, ...rest }: Frame) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.empty.content' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const openShop = () =>
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
    })
  return (
    <View {...rest} style={[styles.content, style]}>
      <SceneWindow width={180} />
      <View style={styles.words}>
        <Text.Title variant="section" align="center">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {t('description')}
        </Text.Body>
      </View>
      <Button.Secondary onPress={openShop}>{t('cta')}</Button.Secondary>
    </View>
  )
}

/** Something to begin with, where somebody has configured it. */
export function EmptyCartCarousel({ style, ...rest }: Frame) {
  const { isLoading, recommendations } = useClientRecommendationsManager({
    screenName: CheckoutRoutes.FEATURE_MODULE_CHECKOUT_CART_SUMMARY,
  })
  const first = recommendations?.[0]
  if (isLoading || !first) return null
  return (
    <View testID="test-carousel" {...rest} style={style}>
      <CarouselWrapper
        isVisible
        item={first}
        queryIdProducts="checkout-product-recommendations"
        queryGqlProducts={GET_PRODUCT_RECOMMENDATIONS_QUERY}
        variablesProducts={{ category: first.category, itemsAmountPerRequest: first.itemsAmountPerRequest }}
        keyVariableInputProducts="getMarketplaceClientProductRecommendationsInput"
        keyVariableResponseDataProducts="getMarketplaceClientProductRecommendations"
        queryGqlAddFavoriteMutation={SAVE_FAVORITE_MUTATION}
        queryGqlRemoveFavoriteMutation={REMOVE_FAVORITE_MUTATION}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: 40, paddingTop: theme.Spacing24 },
  content: { alignItems: 'center', gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  words: { gap: theme.Spacing8 },
}))
