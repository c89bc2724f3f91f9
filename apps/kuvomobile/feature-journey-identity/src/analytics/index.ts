export { AuthAmplitudeErrors } from './errors'
export { ACCOUNT_CREATION_AMPLI_TOGGLE, FlOW_INFO, OTP_METHOD } from './flows'
export { ACCOUNT_CREATION_ERRORS, ACCOUNT_CREATION_EVENTS, MONITOR_EVENTS } from './monitorEvents'
