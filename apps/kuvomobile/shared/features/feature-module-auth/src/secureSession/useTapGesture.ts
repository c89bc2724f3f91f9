import { useDebounce } from '@kuvo/shared-hooks'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import {
  useTapGesture as useGestureHandlerTap,
  useLongPressGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler'
import { useLastInteraction } from './useLastInteraction'

const DEBOUNCE_MS = timeToMilliseconds(3, TIME_UNIT.second)

let lastTouch = 0

/** The last touch of this run, also when it hasn't been written down yet. */
export const getLastTouch = () => lastTouch

/** Notices every touch, and writes it down at most once in 3 seconds. */
export function useTapGesture(enabled = true) {
  const { setLastInteraction } = useLastInteraction()
  const notice = useDebounce(setLastInteraction, DEBOUNCE_MS)
  const onTouch = () => {
    lastTouch = Date.now()
    notice()
  }
  // The gestures only watch: what is touched below them must work as if they weren't there.
  // Written out, since the animation library's compiler takes no spread here.
  const longPress = useLongPressGesture({
    runOnJS: true,
    cancelsTouchesInView: false,
    cancelsJSResponder: false,
    enabled,
    onActivate: onTouch,
  })
  const tap = useGestureHandlerTap({
    runOnJS: true,
    cancelsTouchesInView: false,
    cancelsJSResponder: false,
    enabled,
    onBegin: onTouch,
    onActivate: onTouch,
    onDeactivate: onTouch,
  })
  return useSimultaneousGestures(longPress, tap)
}
