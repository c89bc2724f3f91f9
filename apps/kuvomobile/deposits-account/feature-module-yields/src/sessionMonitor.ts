export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-deposits-account-feature-module-yields'

export const SessionMonitorEvent = { YIELDS_DETAILS_LOAD: 'yields-details-load' } as const
