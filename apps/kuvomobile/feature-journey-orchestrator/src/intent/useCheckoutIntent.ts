import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { clearCheckoutIntentId, markCheckoutIntentConsumed } from '@kuvo/feature-module-checkout'
import type { SharedState } from '@kuvo/shared-state'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

/** Offers a purchase that was begun elsewhere: one that a link names on a secure phone, or one that waited for the login. */
export function useCheckoutIntent() {
  const navigation = useKuvoNavigation()
  const dispatch = useDispatch()
  const named = useKuvoRoute<{ checkoutIntentId?: string } | undefined>().params?.checkoutIntentId
  const { checkoutIntentId: waiting, isPersisted } = useSelector(({ checkout }: SharedState) => checkout)
  const { isSecureDeviceEnrolled } = AuthModuleHooks.useIsDeviceEnrolledForCurrentUser()
  const bottomSheetRef = useRef<BottomSheetModal>(null)
  const [checkoutIntentId, setCheckoutIntentId] = useState(named)

  useEffect(() => {
    if (!named) return
    setCheckoutIntentId(named)
    if (!isPersisted && isSecureDeviceEnrolled) bottomSheetRef.current?.present()
  }, [named, isPersisted, isSecureDeviceEnrolled])

  const consume = useEffectEvent(() => dispatch(markCheckoutIntentConsumed()))
  useEffect(() => {
    if (named || !waiting) return
    setCheckoutIntentId(waiting)
    bottomSheetRef.current?.present()
    consume()
  }, [named, waiting])

  /** It is on its way, or nobody wants it: it isn't offered again. */
  function onFlowStarted() {
    navigation.setParams({ checkoutIntentId: undefined })
    setCheckoutIntentId(undefined)
    dispatch(clearCheckoutIntentId())
  }
  return { bottomSheetRef, checkoutIntentId, onFlowStarted }
}
