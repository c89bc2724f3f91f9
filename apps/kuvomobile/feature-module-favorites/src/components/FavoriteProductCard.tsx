import { useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { ProductCard } from '@kuvo/shared-feature-product'
import { openInShop } from '@kuvo/shared-hooks'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { memo } from 'react'
import type { FavoriteProduct } from '../data/favorites'

interface FavoriteProductCardProps {
  product: FavoriteProduct
  /** The heart is taken away. */
  onUnfavorite: (favorite: { product: FavoriteProduct }) => void
}

/** A favourite, drawn as everywhere in the shop. */
export const FavoriteProductCard = memo(function FavoriteProductCard({
  product,
  onUnfavorite,
}: FavoriteProductCardProps) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { fromProduct } = useShoppingIntent()
  const { id: productId, name, price, imageUrl, availableQuantity, sellerId, store } = product
  function open() {
    const sellerIds = sellerId ? [sellerId] : []
    fromProduct.data({ productId, sellerIds, component: 'FavoriteProductCard' }).generate()
    openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, { productId })
  }
  return (
    <ProductCard.Look
      isFavorite
      productId={productId}
      item={{
        completeName: name,
        images: imageUrl ? [{ id: imageUrl, url: imageUrl }] : [],
        seller: { offer: { price, availableQuantity } },
        store,
      }}
      style={styles.card}
      onPress={open}
      onHeartPress={() => onUnfavorite({ product })}
    />
  )
})

const useStyles = makeStyles(() => ({ card: { width: '100%', flexGrow: 1 } }))
