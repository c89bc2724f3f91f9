import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { useAuth } from '@kuvo/shared-state'
import { NAVBAR_TOTAL_MARGIN, NavigationHeader } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useWayBack } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFetchShippingAddresses } from '../../hooks/addresses/useFetchShippingAddresses'
import { useCartSummaryContext } from '../../hooks/cart/CartSummaryContext'
import { useCartSummary } from '../../hooks/cart/useCartSummary'
import { CartSummaryUIStates } from './CartSummaryUIStates'
import { Content } from './Content'
import { CheckoutDisabledContainer } from './states/CheckoutDisabledContainer'

/** Everybody's cart: in a tab, or over the tabs. */
export function CartSummaryScreen() {
  const styles = useStyles()
  const { isDeleteFlowEnabled } = useCartStructureRework(useAuth().id)
  const goBack = useWayBack()
  MarketplaceModuleHooks.useTellsWhatIsInCart()
  const [isDeleting, setIsDeleting] = useState(false)
  return (
    <View style={styles.page}>
      <MorningWall />
      <Content
        shouldShowNavbar={!goBack}
        isDeleteFlowEnabled={isDeleteFlowEnabled}
        onPendingDeleteChange={setIsDeleting}
      >
        <Cart goBack={goBack} isDeleting={isDeleting} />
      </Content>
    </View>
  )
}

function Cart({ goBack, isDeleting }: { goBack: (() => void) | null; isDeleting: boolean }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary' })
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  const { isCheckoutDisabled } = useCartSummaryContext()
  const summary = useCartSummary()
  // Asked for together with the cart, not after it.
  useFetchShippingAddresses()
  const { cart, isPending, isError, refetch } = summary
  const header = <NavigationHeader title={t('title')} handleBack={goBack ?? undefined} />
  // The tabs float over the cart's end.
  const bottomMargin = goBack ? undefined : NAVBAR_TOTAL_MARGIN
  const edge = [styles.content, goBack && { paddingTop: top }]

  if (!cart && isError) return <CartSummaryUIStates.ErrorState refetch={refetch} style={edge} />
  return (
    <View style={edge}>
      {header}
      {isCheckoutDisabled ? (
        <CheckoutDisabledContainer />
      ) : isPending ? (
        <CartSummaryUIStates.LoadingState />
      ) : cart?.itemsBySeller.some(({ items }) => items.length > 0) ? (
        <CartSummaryUIStates.OptimalState
          cart={cart}
          summary={summary}
          isDeleting={isDeleting}
          bottomMargin={bottomMargin}
        />
      ) : (
        <CartSummaryUIStates.EmptyState bottomMargin={bottomMargin} />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
}))
