import { SHOP_FEATURE_TOGGLES, useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CheckoutUIStates } from './CheckoutUIStates'
import { PurchaseEnded } from './PurchaseEnded'
import { useCartCheckout } from './useCartCheckout'

/** A purchase that goes on on web pages. */
export function CartCheckoutScreen() {
  const styles = useStyles()
  const { originationsUrl = '' } = useKuvoRoute<{ originationsUrl?: string } | undefined>().params ?? {}
  const { top } = useSafeAreaInsets()
  const hasCartIcon = useClientToggle(SHOP_FEATURE_TOGGLES.MARKETPLACE_CART_ICON_RELEASE)
  const { isNavbarRemovalEnabled } = useCartStructureRework(useAuth().id)
  const checkout = useCartCheckout()
  if (checkout.end) return <PurchaseEnded end={checkout.end} />
  return (
    <View style={[styles.page, (hasCartIcon || isNavbarRemovalEnabled) && { paddingTop: top }]}>
      {checkout.isError ? (
        <CheckoutUIStates.ErrorState refetch={checkout.handleRefreshWebview} />
      ) : (
        <CheckoutUIStates.OptimalState
          originationsUrl={originationsUrl}
          onError={checkout.handleOnError}
          handleUrlStateChange={checkout.handleUrlStateChange}
          webViewRef={checkout.webViewRef}
          handleOnSaveNavigationState={checkout.handleOnSaveNavigationState}
        />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
}))
