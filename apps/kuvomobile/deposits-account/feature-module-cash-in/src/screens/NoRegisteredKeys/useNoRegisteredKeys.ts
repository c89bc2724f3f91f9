import type PlatformSheet from '@gorhom/bottom-sheet'
import { useDepositsAccount } from '@kuvo/shared-state'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsBreBRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useRef } from 'react'
import { Hooks } from '../../data/Hooks'

export function useNoRegisteredKeys() {
  const { accountId } = useDepositsAccount()
  const keys = Hooks.useGetCacheAccountBreBKeys({ accountId })
  const bottomSheetRef = useRef<PlatformSheet>(null)
  const navigation = useKuvoNavigation()
  const hasClosed = useRef(false)
  // Whoever has one can unblock it.
  const isBlocked = Boolean(keys?.keysAlreadyRegistered.length)

  function handleClose() {
    if (hasClosed.current) return
    hasClosed.current = true
    navigation.goBack()
  }
  function handleAddBreBKey() {
    handleClose()
    navigation.navigate(FeatureModuleDepositsAccountRoutes.BRE_B, {
      screen: isBlocked ? FeatureModuleDepositsBreBRoutes.KEYS_LIST : FeatureModuleDepositsBreBRoutes.KEYS_ONBOARDING,
    })
  }
  return { bottomSheetRef, isBlocked, handleAddBreBKey, handleClose }
}
