/** By these names the session's recording knows what happened to cards. */
export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-feature-module-cards-management'

export const SessionMonitorEvent = { CARD_STATUS_POLLING: 'card-status-polling' } as const
