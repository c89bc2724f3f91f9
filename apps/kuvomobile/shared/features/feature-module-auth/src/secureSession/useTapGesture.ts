import {
  useTapGesture as useGestureHandlerTap,
  useLongPressGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler'
import { useNoticeTouch } from './useNoticeTouch'

/** Notices every touch. The gestures only watch: what is touched below them works as if they weren't there. */
export function useTapGesture(enabled = true) {
  const onTouch = useNoticeTouch()
  // Written out: the worklets compiler can't read a spread here.
  const longPress = useLongPressGesture({
    enabled,
    disableReanimated: true,
    cancelsTouchesInView: false,
    cancelsJSResponder: false,
    onActivate: () => onTouch(),
  })
  const tap = useGestureHandlerTap({
    enabled,
    disableReanimated: true,
    cancelsTouchesInView: false,
    cancelsJSResponder: false,
    onBegin: () => onTouch(),
    onActivate: () => onTouch(),
    onDeactivate: () => onTouch(),
  })
  return useSimultaneousGestures(longPress, tap)
}
