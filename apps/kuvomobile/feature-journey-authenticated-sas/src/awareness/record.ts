import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { MarketplaceAwarenessState } from './shouldShowTooltip'

/** After so many days without a sign of them, a client starts over. */
const MEMORY_DAYS = 90

const nothing: MarketplaceAwarenessState = { suppressed: false, dismissCount: 0, impressions: [] }

/** What this person did about the hint so far. It leaves the phone with them, at the logout. */
export async function readRecord(now = Date.now()): Promise<MarketplaceAwarenessState> {
  try {
    const kept = JSON.parse((await AppStorage.getItem(StorageKeys.MARKETPLACE_AWARENESS)) ?? '{}')
    const record = { ...nothing, ...kept }
    if (!Array.isArray(record.impressions)) return nothing
    const latest = Math.max(...[record.lastVisit, ...record.impressions].map((point) => Date.parse(point) || 0))
    return now - latest > MEMORY_DAYS * 86_400_000 ? nothing : record
  } catch {
    return nothing
  }
}

export const keepRecord = (record: MarketplaceAwarenessState) =>
  // What isn't kept is only shown once more.
  AppStorage.setItem(StorageKeys.MARKETPLACE_AWARENESS, JSON.stringify(record)).catch(() => {})
