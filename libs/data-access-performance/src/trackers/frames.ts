import { twoDecimals } from '../performanceEvents'

const SLOW_MS = 16.67
const FROZEN_MS = 700

/** Counts frames by the gap to the one before. */
export function createFrameCounter() {
  let previous: number | undefined
  let total = 0
  let slow = 0
  let frozen = 0

  return {
    frame(at: number) {
      if (previous !== undefined) {
        const gap = at - previous
        total += 1
        if (gap > SLOW_MS) slow += 1
        if (gap > FROZEN_MS) frozen += 1
      }
      previous = at
    },
    /** Ends the window: what to report of it when the share of slow frames reaches the threshold. */
    take(slowFrameThresholdPercent: number) {
      const share = total === 0 ? undefined : (slow / total) * 100
      const report =
        share !== undefined && share >= slowFrameThresholdPercent
          ? {
              slow_frame_count: slow,
              frozen_frame_count: frozen,
              total_frames: total,
              slow_frame_percentage: twoDecimals(share),
            }
          : undefined
      total = 0
      slow = 0
      frozen = 0
      return report
    },
  }
}
