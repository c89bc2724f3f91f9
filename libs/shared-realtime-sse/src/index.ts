// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { SSE_BASE_URL, SSE_DEFAULTS, SSE_EVENTS, SSE_MODES, SSE_STATES } from './constants'
export type { SSEMessage } from './parseSSEMessage'
export { useSSE } from './useSSE'
