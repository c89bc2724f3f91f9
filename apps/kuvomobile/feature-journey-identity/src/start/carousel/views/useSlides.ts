import { useReducedMotion } from '@kuvo/ui-theme'
import { useRef, useState } from 'react'
import { usePanGesture } from 'react-native-gesture-handler'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

interface Slides {
  count: number
  /** The slide to begin with. */
  first: number
  width: number
  /** The person, and not the clock, chose another slide. */
  onManualChange: () => void
  onChange: (index: number) => void
  onHold: () => void
}

const MOVE_MS = 420
/** A flick of so many points per second turns the page, however short it was. */
const FLICK = 400
/** So much of a slide turns it without a flick. */
const TURN = 0.25

/**
 * Where the carousel stands. `position` counts slides and goes on past the last one, so that it can wrap;
 * it follows the finger without waiting for the app's own thread.
 */
export function useSlides({ count, first, width, onManualChange, onChange, onHold }: Slides) {
  const isStill = useReducedMotion()
  const position = useSharedValue(first)
  const dragFrom = useSharedValue(0)
  const target = useRef(first)
  const [activeIndex, setActiveIndex] = useState(first)
  const [isHeld, setIsHeld] = useState(false)

  const indexOf = (place: number) => ((place % count) + count) % count

  function moveTo(place: number) {
    const index = indexOf(place)
    const hasChanged = index !== indexOf(target.current)
    target.current = place
    position.set(withTiming(place, { duration: isStill ? 0 : MOVE_MS, easing: Easing.out(Easing.cubic) }))
    if (!hasChanged) return
    setActiveIndex(index)
    onChange(index)
  }

  function moveByHand(place: number) {
    if (place !== target.current) onManualChange()
    moveTo(place)
  }

  function letGo(place: number, speed: number) {
    const moved = place - target.current
    const turns = Math.abs(speed) > FLICK ? -Math.sign(speed) : Math.abs(moved) > TURN ? Math.sign(moved) : 0
    moveByHand(target.current + turns)
  }

  function hold() {
    setIsHeld(true)
    onHold()
  }

  const pan = usePanGesture({
    enabled: count > 1 && width > 0,
    // A finger that goes up or down scrolls the page.
    activeOffsetX: [-10, 10],
    failOffsetY: [-16, 16],
    onBegin: () => {
      'worklet'
      scheduleOnRN(hold)
    },
    onActivate: () => {
      'worklet'
      dragFrom.set(position.get())
    },
    onUpdate: ({ translationX }) => {
      'worklet'
      position.set(dragFrom.get() - translationX / width)
    },
    onDeactivate: ({ velocityX }) => {
      'worklet'
      scheduleOnRN(letGo, position.get(), velocityX)
    },
    onFinalize: () => {
      'worklet'
      scheduleOnRN(setIsHeld, false)
    },
  })

  return {
    position,
    activeIndex,
    isHeld,
    pan,
    showNext: () => moveTo(target.current + 1),
    show: (index: number) => moveByHand(target.current + index - indexOf(target.current)),
  }
}
