import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { areAllItemsAvailable, shouldRenderDivider } from '../../../cart/availability'
import { CartItemState } from '../../../cart/stock'
import { CartListGroupCard } from '../../../components/CartListGroupCard'
import { ProductItem } from '../../../components/ProductItem'
import type { CartItem, CartPackage } from '../../../data/types'
import { PurchaseRadioShippingContainer } from '../packages/PurchaseRadioShippingContainer'

/** The packages as they were before the cart's rework: with all that lies in them. */
export function PurchaseContentList({ data }: { data: CartPackage[] }) {
  const { t } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.purchases-summary.optimal.shipping-section',
  })
  const styles = useStyles()
  return (
    <View style={styles.list}>
      <Text.Title variant="subsection">{t('section-title')}</Text.Title>
      {data.map(
        ({ id, seller, items, options }, index) =>
          items.length > 0 && (
            <CartListGroupCard.Container key={id} isAvailable={areAllItemsAvailable(items)}>
              <CartListGroupCard.Header>
                <CartListGroupCard.Title
                  label={t('item-title', { current: index + 1, total: data.length })}
                  value={seller.name}
                />
              </CartListGroupCard.Header>
              <CartListGroupCard.Body>
                {items.map((item, position) => (
                  <Fragment key={item.itemId}>
                    <PurchaseContentListItem data={item} />
                    {shouldRenderDivider(position, items) && <View style={styles.divider} />}
                  </Fragment>
                ))}
                <PurchaseRadioShippingContainer data={options} packageId={id} />
              </CartListGroupCard.Body>
            </CartListGroupCard.Container>
          ),
      )}
    </View>
  )
}

function PurchaseContentListItem({ data: { name, imageUrl, quantity, state } }: { data: CartItem }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.product-item' })
  const styles = useStyles()
  return (
    <ProductItem.Root style={[styles.item, state !== CartItemState.AVAILABLE && styles.unavailable]}>
      <ProductItem.Image source={imageUrl} style={styles.picture} />
      <View style={styles.texts}>
        <ProductItem.Name>{name}</ProductItem.Name>
        <ProductItem.Label>{t(quantity === 1 ? 'quantity' : 'quantity-plural', { count: quantity })}</ProductItem.Label>
      </View>
    </ProductItem.Root>
  )
}

const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing16 },
  divider: { height: 1, backgroundColor: theme.uiKit.colors.neutral[200] },
  item: { padding: theme.Spacing16 },
  unavailable: { opacity: 0.5, pointerEvents: 'none' },
  picture: {
    width: 108,
    height: 108,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  texts: { flex: 1 },
}))
