export { AppSessionMonitor } from './AppSessionMonitor'
export { AppSessionMonitorProvider, SESSION_EVENTS } from './constants'
export type { Properties, ReportContext, SessionMonitor, StoreMiddleware } from './types'
