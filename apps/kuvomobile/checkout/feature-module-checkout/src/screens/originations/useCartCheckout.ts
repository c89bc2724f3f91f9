import { awaitPurchase } from '@kuvo/shared-feature-orchestrator-flow'
import type { PageControls } from '@kuvo/ui-components'
import { CheckoutRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { readCartAgain } from '../../hooks/cart/useCartChange'

/** How the pages of a purchase end, by the names of their last ones. */
const ends = ['approved', 'declined', 'expired'] as const
export type PurchaseEnd = (typeof ends)[number]

const endOf = (pageName: string) => ends.find((end) => end === pageName)

/** The last part of the path; what follows "?" may hold other addresses. */
export const pageNameOf = (address = '') => address.replace(/[?#].*$/s, '').replace(/^.*\//s, '')

/** Goes along with a purchase on its web pages, up to its end. */
export function useCartCheckout() {
  const navigation = useKuvoNavigation()
  const queryClient = useQueryClient()
  const webViewRef = useRef<PageControls>(null)
  const [isError, setIsError] = useState(false)
  const [end, setEnd] = useState<PurchaseEnd>()

  /** What has been bought isn't offered again to whoever goes back. */
  const closeSummary = () =>
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ name }) => name !== CheckoutRoutes.FEATURE_MODULE_CHECKOUT_PURCHASE_SUMMARY)
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })

  return {
    isError,
    end,
    webViewRef,
    handleOnError: () => setIsError(true),
    handleRefreshWebview: () => setIsError(false),
    /** All pages of the purchase's own host may show. */
    handleUrlStateChange: () => true,
    handleOnSaveNavigationState(pageName: string) {
      const reached = endOf(pageName)
      if (!reached || end) return
      setEnd(reached)
      readCartAgain(queryClient)
      if (reached !== 'approved') return
      awaitPurchase(queryClient)
      closeSummary()
    },
  }
}
