import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'

/** Something that a person asked for and whose end isn't known yet. Anybody with the phone may read it: no input. */
type Intention = { key: string; digest: string; earlier?: unknown; since: number; isAnswered: boolean }
export type OpenIntentions = Record<string, Intention>

/** By then the person's records show what became of it, and the server may have forgotten the key. */
const DAY_MS = 24 * 60 * 60 * 1000

let current: Promise<OpenIntentions> | undefined

/** One record for the whole app. It outlives the run: an app that was closed in mid-payment must not pay twice. */
export async function getOpenIntentions() {
  current ??= readStored()
  const intentions = await current
  for (const [purpose, { since }] of Object.entries(intentions))
    if (Date.now() - since > DAY_MS) delete intentions[purpose]
  return intentions
}

async function readStored(): Promise<OpenIntentions> {
  try {
    return JSON.parse((await AppStorage.getItem(StorageKeys.OPEN_INTENTIONS)) ?? '{}')
  } catch {
    return {}
  }
}

/** Without storage they hold for this run. What belongs to somebody who has left isn't written any more. */
export async function storeOpenIntentions(intentions: OpenIntentions) {
  if (!(await areCurrent(intentions))) return
  await AppStorage.setItem(StorageKeys.OPEN_INTENTIONS, JSON.stringify(intentions)).catch(() => {})
}

export const areCurrent = async (intentions: OpenIntentions) => intentions === (await current)

/** A logout ends them all: nothing of this person is sent, kept or repeated in the next one's name. */
export async function forgetOpenIntentions() {
  current = Promise.resolve({})
  await AppStorage.removeItem(StorageKeys.OPEN_INTENTIONS)
}
