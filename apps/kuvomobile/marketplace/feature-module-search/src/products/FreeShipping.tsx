import { useFreeShippingData } from '@kuvo/feature-module-product'
import type { SearchFilter } from '@kuvo/shared-state'
import { FreeShippingCard } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { HitItem } from '../card/toQuickAddProduct'

interface FreeShippingProps {
  product?: HitItem
  searchFiltersToQuery: SearchFilter[]
}

/** Among one seller's products: how far the cart is from free shipping there. */
export function FreeShipping({ product, searchFiltersToQuery }: FreeShippingProps) {
  const styles = useStyles()
  const { cartSellerAmount, freeShippingView, shouldShowFreeShippingCard } = useFreeShippingData({
    productSellerSlug: product?.store?.slug ?? '',
    evaluatedShippingConditions: product?.evaluatedShippingConditions,
    searchFiltersToQuery,
  })
  if (!shouldShowFreeShippingCard) return null
  return (
    <View style={styles.frame}>
      <FreeShippingCard
        baselineMinimumAmount={freeShippingView.baselineMinimumAmount}
        formattedAmount={freeShippingView.formattedAmount ?? ''}
        remainingAmount={freeShippingView.remainingAmount}
        formattedRemainingAmount={freeShippingView.formattedRemainingAmount}
        cartAmount={cartSellerAmount}
        seller={product?.store?.name ?? ''}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ frame: { marginTop: theme.Spacing12, paddingHorizontal: theme.Spacing16 } }))
