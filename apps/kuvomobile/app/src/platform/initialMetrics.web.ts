import type { Metrics } from 'react-native-safe-area-context'

/** What nearly every browser window is; the others are measured in a moment. */
export const initialMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}
