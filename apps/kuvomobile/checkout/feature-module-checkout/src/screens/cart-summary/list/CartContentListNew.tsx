import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { getIsFreeShippingUnlocked, shouldRenderFreeShippingBar } from '../../../cart/freeShipping'
import type { CartItem, SellerGroup } from '../../../data/types'
import { useCartSummaryDeleteFlowContext } from '../delete-flow/CartSummaryDeleteFlowProvider'
import { CartListItemNew } from './CartListItemNew'
import { FreeShippingBarNew } from './FreeShippingBarNew'
import { useCartPlaces } from './useCartPlaces'

interface CartContentListNewProps {
  /** With only what can be bought in it. */
  data: SellerGroup[]
  onToggleItem: (item: CartItem) => void
}

/** What can be bought, by seller. */
export function CartContentListNew({ data, onToggleItem }: CartContentListNewProps) {
  const { isCheckboxSelectionEnabled, isFreeShippingBarEnabled } = useCartStructureRework(useAuth().id)
  const deleteFlow = useCartSummaryDeleteFlowContext()
  const { openProduct, openSeller } = useCartPlaces()
  return (
    <View style={useStyles().list}>
      {data.map((group) => {
        const hasBar = isFreeShippingBarEnabled && shouldRenderFreeShippingBar(group)
        return (
          <CartListItemNew
            key={group.seller.id}
            items={group.items}
            sellerName={group.seller.name}
            onPressItem={openProduct}
            onPressSeller={() => openSeller(group.seller)}
            onRequestDelete={deleteFlow?.requestDelete}
            freeShippingBar={
              hasBar ? <FreeShippingBarNew group={group} onPress={() => openSeller(group.seller)} /> : undefined
            }
            isFreeShippingUnlocked={hasBar && getIsFreeShippingUnlocked(group)}
            showCheckboxes={isCheckboxSelectionEnabled}
            onToggleItem={onToggleItem}
          />
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ list: { gap: theme.Spacing16 } }))
