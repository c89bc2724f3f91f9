import { type ComponentRef, type RefObject, useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo, BackHandler, type View } from 'react-native'

/** While the sheet is open, the screen reader stands in it and the back button closes it. */
export function useSheetAttention(
  isOpen: boolean,
  content: RefObject<ComponentRef<typeof View> | null>,
  close?: () => void,
) {
  const goBack = useEffectEvent(() => {
    close?.()
    return close !== undefined
  })
  useEffect(() => {
    if (!isOpen) return
    if (content.current) AccessibilityInfo.sendAccessibilityEvent(content.current, 'focus')
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack())
    return () => subscription.remove()
  }, [isOpen, content])
}
