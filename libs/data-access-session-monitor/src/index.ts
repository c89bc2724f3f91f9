export { AppSessionMonitor } from './AppSessionMonitor'
export { AppSessionMonitorProvider, hiddenInRecording, SESSION_EVENTS } from './constants'
