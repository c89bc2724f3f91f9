export { KUVO_TRACE_ID_HEADER, SESSION_TIMEOUT_IN_MILLISECONDS } from './constants'
export { TraceIdManager } from './TraceIdManager'
export { TraceIdContext, TraceIdSessionProvider } from './TraceIdSessionProvider'
