import { AppStorage } from '@kuvo/data-access-storage'
import { TRACK_EVENTS } from './constants'
import { trackOtaEvent } from './trackOtaEvent'
import type { RunningScript } from './updateService/types'

const LAST_SCRIPT_KEY = 'otaLastScript'

type Script = Pick<RunningScript, 'updateId' | 'createdAt'>

/** What the start of this script means beside the one that ran last. A new release from the store is neither. */
export function launchEvent(last: Script | undefined, running: RunningScript) {
  if (running.isRecovery || (last && running.createdAt < last.createdAt)) return TRACK_EVENTS.OTA_UPDATE_ROLLBACK
  const isNewUpdate = running.updateId !== null && running.updateId !== last?.updateId
  return isNewUpdate ? TRACK_EVENTS.OTA_UPDATE_APPLIED : undefined
}

/** Reports once when another script than last time runs. */
export async function reportLaunch(running: RunningScript) {
  const stored = await AppStorage.getItem(LAST_SCRIPT_KEY)
  const event = launchEvent(stored ? JSON.parse(stored) : undefined, running)
  if (event) trackOtaEvent(event, { updateId: running.updateId })
  const { updateId, createdAt } = running
  await AppStorage.setItem(LAST_SCRIPT_KEY, JSON.stringify({ updateId, createdAt } satisfies Script))
}
