import { useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef } from 'react'

/** For a sheet that is a screen of its own: once it has closed, its screen goes, unless `lead` has led on already. */
export function useLeaveSheet(lead?: () => boolean) {
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const hasLeft = useRef(false)
  return () => {
    if (hasLeft.current || !isInSight()) return
    hasLeft.current = true
    if (!lead?.()) navigation.goBack()
  }
}
