import { formatCurrency } from '@kuvo/currency-util-format'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { ExceededAvailableStockPopover, PriceChangedPopover } from '../../../components/PriceNotices'
import { ProductItem } from '../../../components/ProductItem'
import type { CartItem } from '../../../data/types'
import { useCartContentListItem } from '../list/useCartContentListItem'

interface CartContentListItemProps {
  item: CartItem
  onPress: () => void
}

/** A product's row in the earlier cart. */
export function CartContentListItem({ item, onPress }: CartContentListItemProps) {
  const styles = useStyles()
  const row = useCartContentListItem(item)
  const { name, imageUrl, offer, quantity } = item
  return (
    <ProductItem.Root style={styles.row}>
      <ProductItem.Image source={imageUrl} />
      <View style={styles.texts}>
        <ProductItem.Name role="link" onPress={onPress}>
          {name}
        </ProductItem.Name>
        <PriceChangedPopover offer={offer} />
        <ExceededAvailableStockPopover {...item} />
        <View style={styles.amounts}>
          <View>
            {offer.discountAmount > 0 && (
              <ProductItem.PriceStriked>
                {formatCurrency(offer.priceWithoutDiscount * quantity)}
              </ProductItem.PriceStriked>
            )}
            <ProductItem.Price>{formatCurrency(offer.priceAmount * quantity)}</ProductItem.Price>
          </View>
          <ProductItem.Counter
            aria-label={name}
            quantity={quantity}
            isIncreaseDisabled={row.isMaximum}
            onIncreaseQuantity={row.handleIncreaseProductQuantity}
            onDecreaseQuantity={row.handleDecreaseProductQuantity}
            onDeleteItem={row.handleDelete}
          />
        </View>
      </View>
    </ProductItem.Root>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { padding: theme.Spacing16 },
  texts: { flex: 1, gap: theme.Spacing4 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', justifyContent: 'space-between' },
}))
