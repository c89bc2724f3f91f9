import { AppSessionMonitor, SESSION_EVENTS } from '@kuvo/data-access-session-monitor'
import { AppStorage } from '@kuvo/data-access-storage'
import { sendToService, serviceAddress } from '@kuvo/util-service-sinks'

const UID_KEY = 'attributionInstallId'

let uid: Promise<string> | undefined

/** The attribution service: which campaign brought this installation, and what came of it. */
export const AppsFlyerService = {
  /**
   * The service's id of this installation, the same for as long as the app is installed. Empty where there is no service:
   * it would not know an id of our own.
   */
  getUid(): Promise<string> {
    uid ??= serviceAddress('attribution') ? readOrMakeUid() : Promise.resolve('')
    return uid
  },

  logEvent(name: string, values: Record<string, unknown> = {}): void {
    this.getUid().then((id) => sendToService('attribution', { uid: id, event: name, values }))
  },
}

async function readOrMakeUid() {
  const stored = await AppStorage.getItem(UID_KEY).catch(() => null)
  const id = stored ?? newUid()
  if (!stored) AppStorage.setItem(UID_KEY, id).catch(() => {})
  AppSessionMonitor.track(SESSION_EVENTS.APP_FLYER_CLIENT_ID, { clientId: id })
  AppSessionMonitor.track(SESSION_EVENTS.APP_FLYER_DEVICE_ENABLED, { enabled: Boolean(serviceAddress('attribution')) })
  return id
}

/** The service's own form: milliseconds of the installation, a hyphen and nineteen digits. */
function newUid() {
  const digits = [...crypto.getRandomValues(new Uint8Array(19))].map((byte) => byte % 10).join('')
  return `${Date.now()}-${digits}`
}
