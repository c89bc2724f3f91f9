import { useKuvoRoute } from '@kuvo/util-navigation'
import { type ReactNode, useEffect, useState } from 'react'
import { View } from 'react-native'

const DOUBLE_TAP_MS = 400

/** For what comes up where the cart's button was: the second tap of a double one isn't meant for it. */
export function AfterDoubleTap({ children }: { children: ReactNode }) {
  const { isUnderFinger } = useKuvoRoute<{ isUnderFinger?: boolean } | undefined>().params ?? {}
  const [isMeant, setIsMeant] = useState(!isUnderFinger)
  useEffect(() => {
    const timer = setTimeout(setIsMeant, DOUBLE_TAP_MS, true)
    return () => clearTimeout(timer)
  }, [])
  return <View style={{ pointerEvents: isMeant ? 'auto' : 'none' }}>{children}</View>
}
