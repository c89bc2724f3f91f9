import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { usePreventRemove } from '@react-navigation/native'
import { useRef } from 'react'
import { useSystemBack } from './useSystemBack'

const stepsBack = ['GO_BACK', 'POP']

/**
 * The way out of a screen of the shop, also by the phone's own button and gesture: where its opener says (`onBack`), or
 * back to the last screen. Whoever came by a link has nothing behind them and gets the shop.
 */
export function useLeaveInShop() {
  const navigation = useKuvoNavigation()
  const { params, path } = useKuvoRoute<{ onBack?: unknown } | undefined>()
  // Links bring texts.
  const onBack = typeof params?.onBack === 'function' ? (params.onBack as () => void) : undefined
  const isLeaving = useRef(false)

  function leaveTo(open: () => void) {
    isLeaving.current = true
    open()
    isLeaving.current = false
  }
  usePreventRemove(onBack !== undefined, ({ data: { action } }) => {
    if (onBack && !isLeaving.current && stepsBack.includes(action.type)) leaveTo(onBack)
    else navigation.dispatch(action)
  })

  const isFirst = () => navigation.getState().index === 0
  function leave() {
    if (onBack) return leaveTo(onBack)
    if (isFirst() && (path || !navigation.canGoBack())) {
      return navigation.replace(Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU)
    }
    navigation.goBack()
  }
  useSystemBack(() => {
    if (!onBack && !(isFirst() && path)) return false
    leave()
    return true
  })
  return leave
}
