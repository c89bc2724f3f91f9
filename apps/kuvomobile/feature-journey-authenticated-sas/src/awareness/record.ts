import { getOpenIntentions, keepOpen } from '@kuvo/data-access-graphql'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { MarketplaceAwarenessState } from './shouldShowTooltip'

/** After so many days without a sign of them, a client starts over. */
const MEMORY_DAYS = 90
const HINT = 'shop-hint'

const nothing: MarketplaceAwarenessState = { suppressed: false, dismissCount: 0, impressions: [] }

/** A logout takes it off the phone's storage. Whoever returns within a month finds it where nobody else can read whose it is. */
async function readKept(): Promise<Partial<MarketplaceAwarenessState>> {
  const stored = await AppStorage.getItem(StorageKeys.MARKETPLACE_AWARENESS)
  if (stored) return JSON.parse(stored)
  return (await getOpenIntentions()).findLast(({ purpose }) => purpose === HINT)?.note ?? {}
}

/** What this person did about the hint so far. */
export async function readRecord(now = Date.now()): Promise<MarketplaceAwarenessState> {
  try {
    const record = { ...nothing, ...(await readKept()) }
    if (!Array.isArray(record.impressions)) return nothing
    const latest = Math.max(
      ...[record.lastVisit, ...record.impressions].map((point) => new Date(point ?? 0).getTime() || 0),
    )
    return now - latest > MEMORY_DAYS * 86_400_000 ? nothing : record
  } catch {
    return nothing
  }
}

/** What isn't kept is only shown once more. */
export const keepRecord = (record: MarketplaceAwarenessState) =>
  Promise.allSettled([
    AppStorage.setItem(StorageKeys.MARKETPLACE_AWARENESS, JSON.stringify(record)),
    keepOpen(HINT, HINT, record),
  ])
