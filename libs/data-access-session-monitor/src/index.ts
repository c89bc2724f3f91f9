export { AppSessionMonitor } from './AppSessionMonitor'
export { AppSessionMonitorProvider, SESSION_EVENTS } from './constants'
