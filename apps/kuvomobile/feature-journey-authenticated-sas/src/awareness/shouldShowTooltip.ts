type PointInTime = string | number

/** What somebody did about the hint at the shop's tab. */
export interface MarketplaceAwarenessState {
  /** They have followed it. */
  suppressed: boolean
  dismissCount: number
  /** When it was shown, the latest last. */
  impressions: PointInTime[]
  lastVisit?: PointInTime
}

const MAX_DISMISSALS = 3
const MAX_IMPRESSIONS = 3
const PAUSE_HOURS = 48
const RECENT_DAYS = 7

const HOUR_MS = 3_600_000
const DAY_MS = 86_400_000

const passedSince = (point: PointInTime | undefined, now: Date) =>
  point === undefined ? Number.NaN : now.getTime() - new Date(point).getTime()

/** Whether the client was in the shop a short while ago: then it needs no pointing at. */
export const isRecentVisit = ({ lastVisit }: MarketplaceAwarenessState, now: Date) =>
  passedSince(lastVisit, now) / DAY_MS <= RECENT_DAYS

export function shouldShowTooltip(state: MarketplaceAwarenessState, now: Date) {
  if (state.suppressed || state.dismissCount >= MAX_DISMISSALS || state.impressions.length >= MAX_IMPRESSIONS) {
    return false
  }
  // A date that can't be read holds nothing up.
  if (passedSince(state.impressions.at(-1), now) / HOUR_MS < PAUSE_HOURS) return false
  return !isRecentVisit(state, now)
}
