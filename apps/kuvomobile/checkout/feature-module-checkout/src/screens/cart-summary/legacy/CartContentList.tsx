import { formatCurrency } from '@kuvo/currency-util-format'
import { Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { getSellerGroupKey, shouldRenderDivider } from '../../../cart/availability'
import { CartListGroupCard } from '../../../components/CartListGroupCard'
import { FreeShipping } from '../../../components/FreeShipping'
import type { CartPackage, CartTotals, SellerGroup } from '../../../data/types'
import { CartContentListItem } from './CartContentListItem'
import { useCartContentList } from './useCartContentList'

interface CartContentListProps extends Omit<ViewProps, 'children'> {
  data?: SellerGroup[]
  /** With the deliveries of each seller. */
  packages?: CartPackage[]
  hasAddressSelected?: boolean
  shippingDetails?: Pick<CartTotals, 'shippingAmount'> | null
  addressId?: string
}

/** The cart as it was before its rework. */
export function CartContentList({
  data = [],
  packages = [],
  hasAddressSelected = false,
  shippingDetails = null,
  addressId,
  style,
  ...rest
}: CartContentListProps) {
  const list = useCartContentList({ hasAddressSelected, shippingDetails })
  return (
    <View {...rest} style={[useStyles().list, style]}>
      {data
        .filter(({ items }) => items.length > 0)
        .map((group) => (
          <CartContentSellerGroup
            key={getSellerGroupKey(group.seller.id, group.items.length, addressId)}
            item={group}
            options={packages.find(({ seller }) => seller.id === group.seller.id)?.options ?? []}
            {...list}
          />
        ))}
    </View>
  )
}

interface CartContentSellerGroupProps extends ReturnType<typeof useCartContentList> {
  item: SellerGroup
  options: CartPackage['options']
}

function CartContentSellerGroup({ item: group, options, ...list }: CartContentSellerGroupProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-content-list' })
  const styles = useStyles()
  const lowest = list.getLowestShippingOptionPrice(options)
  return (
    <CartListGroupCard.Container>
      {list.isFreeShippingToggleEnabled && <FreeShipping group={group} />}
      <CartListGroupCard.Header>
        <CartListGroupCard.Title
          label={t('seller')}
          value={group.seller.name}
          onPress={() => list.redirectToSearchResultsFilterBySeller(group.seller)}
        />
      </CartListGroupCard.Header>
      <CartListGroupCard.Body>
        {group.items.map((item, index) => (
          <Fragment key={item.itemId}>
            <CartContentListItem item={item} onPress={() => list.redirectToProductDetail(item)} />
            {shouldRenderDivider(index, group.items) && <View style={styles.divider} />}
          </Fragment>
        ))}
      </CartListGroupCard.Body>
      {list.showCardFooter && lowest !== undefined && (
        <CartListGroupCard.Footer>
          <ShippingTitle>{list.shippingText}</ShippingTitle>
          <ShippingTitle freeShipping={lowest === 0}>{lowest === 0 ? t('free') : formatCurrency(lowest)}</ShippingTitle>
        </CartListGroupCard.Footer>
      )}
    </CartListGroupCard.Container>
  )
}

const ShippingTitle = ({ freeShipping = false, ...rest }: TextProps & { freeShipping?: boolean }) => (
  <Text.Title variant="group" color={freeShipping ? 'success' : 'neutral'} intensity="default" {...rest} />
)

const useStyles = makeStyles((theme) => ({
  list: { gap: 16 },
  divider: { height: 1, marginVertical: 12, backgroundColor: theme.uiKit.colors.neutral[200] },
}))
