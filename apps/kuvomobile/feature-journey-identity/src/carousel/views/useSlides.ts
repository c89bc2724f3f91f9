import { useReducedMotion } from '@kuvo/ui-theme'
import { useRef, useState } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

interface Slides {
  count: number
  width: number
  /** The person, and not the clock, chose another slide. */
  onManualChange: () => void
  onChange: (index: number) => void
  onHold: () => void
}

const MOVE_MS = 420
/** A flick of so many points per second turns the page, however short it was. */
const FLICK = 400

/**
 * Where the carousel stands. `position` counts slides and goes on past the last one, so that it can wrap;
 * it follows the finger without waiting for the app's own thread.
 */
export function useSlides({ count, width, onManualChange, onChange, onHold }: Slides) {
  const isStill = useReducedMotion()
  const position = useSharedValue(0)
  const dragFrom = useSharedValue(0)
  const target = useRef(0)
  const [activeIndex, setActiveIndex] = useState(0)
  const [isHeld, setIsHeld] = useState(false)

  function moveTo(place: number) {
    target.current = place
    position.set(withTiming(place, { duration: isStill ? 0 : MOVE_MS, easing: Easing.out(Easing.cubic) }))
    const index = ((place % count) + count) % count
    if (index === activeIndex) return
    setActiveIndex(index)
    onChange(index)
  }

  function moveByHand(place: number) {
    if (place !== target.current) onManualChange()
    moveTo(place)
  }

  function letGo(place: number, speed: number) {
    const last = target.current
    const turned = Math.abs(speed) > FLICK ? last - Math.sign(speed) : Math.round(place)
    moveByHand(Math.min(last + 1, Math.max(last - 1, turned)))
  }

  function hold() {
    setIsHeld(true)
    onHold()
  }

  const pan = Gesture.Pan()
    .enabled(count > 1 && width > 0)
    // A finger that goes up or down scrolls the page.
    .activeOffsetX([-10, 10])
    .failOffsetY([-16, 16])
    .onBegin(() => scheduleOnRN(hold))
    .onStart(() => dragFrom.set(position.get()))
    .onUpdate(({ translationX }) => position.set(dragFrom.get() - translationX / width))
    .onEnd(({ velocityX }) => scheduleOnRN(letGo, position.get(), velocityX))
    .onFinalize(() => scheduleOnRN(setIsHeld, false))

  return {
    position,
    activeIndex,
    isHeld,
    pan,
    showNext: () => moveTo(target.current + 1),
    show: (index: number) => moveByHand(target.current + index - activeIndex),
  }
}
