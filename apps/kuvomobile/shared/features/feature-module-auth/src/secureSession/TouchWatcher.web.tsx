import { useEffect, useEffectEvent } from 'react'
import type { TouchWatcherProps } from './TouchWatcher'
import { useNoticeTouch } from './useNoticeTouch'

const EVENTS = ['pointerdown', 'keydown', 'wheel'] as const

/** In a browser a gesture detector around the page would stop text from being selected and the page from scrolling. */
export function TouchWatcher({ enabled, children }: TouchWatcherProps) {
  const notice = useEffectEvent(useNoticeTouch())

  useEffect(() => {
    if (!enabled) return
    const listener = () => notice()
    for (const event of EVENTS) document.addEventListener(event, listener, { capture: true, passive: true })
    return () => {
      for (const event of EVENTS) document.removeEventListener(event, listener, { capture: true })
    }
  }, [enabled])

  return children
}
