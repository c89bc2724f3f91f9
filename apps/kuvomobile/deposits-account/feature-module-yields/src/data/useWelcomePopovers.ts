import { AppStorage } from '@kuvo/data-access-storage'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { type RefObject, useEffect, useRef, useState } from 'react'
import type { HostInstance } from 'react-native'

interface PopoverEntry {
  /** What the hint points at. */
  from: RefObject<HostInstance | null>
  placement?: 'top' | 'bottom' | 'left' | 'right'
  title: string
  description: string
  cta: string
}

interface Options {
  popoverData: PopoverEntry[]
  /** Under which the phone remembers that all were read. */
  storeSkipKeyName?: string
}

const PAUSE_MS = timeToMilliseconds(0.5, TIME_UNIT.second)

/** Hints that follow each other, once on each phone. Whoever leaves in the middle begins anew the next time. */
export function useWelcomePopovers({ popoverData, storeSkipKeyName }: Options) {
  const [isPopoverVisible, setIsPopoverVisible] = useState(false)
  const [currentPopoverIndex, setCurrentPopoverIndex] = useState(0)
  const isTriggered = useRef(false)
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])

  const [triggerPopovers] = useState(() => () => {
    if (isTriggered.current) return
    isTriggered.current = true
    const hasSeen = storeSkipKeyName ? AppStorage.getItem(storeSkipKeyName) : Promise.resolve(null)
    hasSeen.then(
      (mark) => setIsPopoverVisible(!mark),
      () => {},
    )
  })

  async function handleClosePopover() {
    setIsPopoverVisible(false)
    if (currentPopoverIndex < popoverData.length - 1) {
      clearTimeout(pause.current)
      pause.current = setTimeout(() => {
        setCurrentPopoverIndex(currentPopoverIndex + 1)
        setIsPopoverVisible(true)
      }, PAUSE_MS)
    } else if (storeSkipKeyName) {
      // Who can't be remembered sees them again.
      await AppStorage.setItem(storeSkipKeyName, 'true').catch(() => {})
    }
  }
  return {
    isPopoverVisible,
    currentPopoverIndex,
    currentPopoverData: popoverData[currentPopoverIndex],
    handleClosePopover,
    triggerPopovers,
  }
}
