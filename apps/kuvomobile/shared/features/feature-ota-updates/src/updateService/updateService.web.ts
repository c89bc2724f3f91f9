import { askService } from '@kuvo/util-service-sinks'
import { isSigned } from './isSigned'
import type { RunningScript, UpdateService } from './types'

/** `update` is the JSON text of an id and an instant; the signature is made over exactly this text. */
type SignedUpdate = { update: string; signature: string }

const RUNNING_KEY = 'otaRunningUpdate'
const PUBLIC_KEY = {
  kty: 'EC',
  crv: 'P-256',
  x: 'eWsCgPLqfvqRTSomF8z2hTyMys6mb4kRQ2x4gnsLxzM',
  y: '2ib2irU-EQTrGbZ2xL5REhGRPCS2anqInyxqI1Un32M',
}

let offered: SignedUpdate | undefined
let downloaded: string | undefined

/** A browser gets its new script by loading the page anew; what leads there is as on a phone. */
export const updateService: UpdateService = {
  running() {
    const { id = null, createdAt = 0 } = JSON.parse(localStorage.getItem(RUNNING_KEY) ?? '{}')
    return { updateId: id, createdAt, isRecovery: false } satisfies RunningScript
  },
  async check() {
    const { updateId } = this.running()
    offered = await askService<SignedUpdate>('updates', { running: updateId ?? '' })
    const id = offered && JSON.parse(offered.update).id
    return id === updateId ? undefined : id
  },
  async download() {
    if (!offered || !(await isSigned(offered.update, offered.signature, PUBLIC_KEY))) {
      throw new Error('The update is not signed by us')
    }
    // An old update stays signed for ever.
    if (JSON.parse(offered.update).createdAt <= this.running().createdAt) throw new Error('The update is not newer')
    downloaded = offered.update
  },
  async restart() {
    if (downloaded) localStorage.setItem(RUNNING_KEY, downloaded)
    location.reload()
  },
}
