import { MarketplaceRoutes, useCartRoute } from '@kuvo/shared-feature-marketplace'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import { CrossSellCarouselProducts } from './CrossSellCarouselProducts'
import { FreeShippingProgress } from './FreeShippingProgress'
import { UpsellProductCard } from './UpsellProductCard'

export interface UpsellProduct {
  productId: string
  productSlug: string
  productName: string
  productDescription?: string
  productImage: string
}

/** One product, and what goes with it. */
export function UpsellModal({ onClose, ...product }: UpsellProduct & { onClose: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'upsell-modal' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const cart = useCartRoute()
  const leaveFor = (route: string, params?: object) => {
    onClose()
    navigation.navigate(route, params)
  }
  const openProduct = (productId: string) =>
    leaveFor(MarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: MarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL,
      params: { productId },
    })
  return (
    <>
      <Modal.Header style={styles.header}>
        <Text.Title variant="section" style={styles.title}>
          {t('title')}
        </Text.Title>
        <Pressable role="button" aria-label={t('close')} onPress={onClose}>
          <TouchArea />
          <Icon name="close" />
        </Pressable>
      </Modal.Header>
      <Modal.Content>
        <UpsellProductCard
          name={product.productName}
          description={product.productDescription}
          image={product.productImage}
        />
        <FreeShippingProgress productId={product.productId} />
        <View style={styles.carousel}>
          <CrossSellCarouselProducts productId={product.productId} onProductPress={openProduct} />
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={() => leaveFor(cart)}>
          {t('cart')}
        </Button.Primary>
        <Button.Ghost isFullWidth onPress={onClose}>
          {t('go-on')}
        </Button.Ghost>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  title: { flex: 1 },
  carousel: { marginTop: theme.Spacing8 },
}))
