/*
 * Builds the address of a process's stream from where it should begin.
 */
import { SSE_BASE_URL, SSE_DEFAULTS, SSE_MODES, type SSEMode } from './constants'

interface Place {
  processId: string
  mode?: SSEMode
  eventId?: string | null
  limit?: number
}

export function buildSSEUrl({ processId, mode, eventId, limit }: Place) {
  const stream = `${SSE_BASE_URL}/${SSE_DEFAULTS.ENDPOINT_PATH}/${encodeURIComponent(processId)}`
  // A limit of 0 counts as none and becomes 100.
  const query = `?limit=${limit || SSE_DEFAULTS.DEFAULT_LIMIT}`
  if (mode === SSE_MODES.HISTORY) return `${stream}/history${query}`
  if (mode === SSE_MODES.FROM && eventId) return `${stream}/from/${encodeURIComponent(eventId)}${query}`
  // Also the way out for `FROM` without an event id; a snapshot takes no limit.
  return `${stream}/snapshot`
}
