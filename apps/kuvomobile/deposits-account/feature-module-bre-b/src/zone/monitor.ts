import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'

export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-deposits-account-feature-module-bre-b'

export const SessionMonitorEvent = {
  BRE_B_KEY_ACTIONS: 'bre-b-key-actions',
  BRE_B_FILLED_INFORMATION: 'bre-b-filled-information',
  BRE_B_KEY_CANCEL: 'bre-b-key-cancel',
  BRE_B_KEY_UNBLOCK: 'bre-b-key-unblock',
} as const
export type SessionMonitorEvent = (typeof SessionMonitorEvent)[keyof typeof SessionMonitorEvent]

export class NoBreKeySelectedError extends Error {
  constructor() {
    super('Execution failed, No Bre Key selected')
  }
}

/** Without the key itself: it is somebody's phone number, e-mail or national id. */
export const reportFailure = (error: unknown, action: SessionMonitorEvent) =>
  AppSessionMonitor.captureException(error, { tags: { module: SESSION_MONITOR_MODULE_NAME, action } })
