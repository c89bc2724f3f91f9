import { type ComponentRef, type RefObject, useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo, BackHandler, type View } from 'react-native'

/** While the sheet is open, the screen reader stands in it and the back button closes it. */
export function useSheetAttention(
  isOpen: boolean,
  content: RefObject<ComponentRef<typeof View> | null>,
  close?: () => void,
) {
  const canClose = close !== undefined
  const goBack = useEffectEvent(() => {
    close?.()
    return true
  })
  useEffect(() => {
    if (isOpen && content.current) AccessibilityInfo.sendAccessibilityEvent(content.current, 'focus')
  }, [isOpen, content])
  useEffect(() => {
    if (!isOpen || !canClose) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack())
    return () => subscription.remove()
  }, [isOpen, canClose])
}
