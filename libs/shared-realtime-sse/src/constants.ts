import { Envs } from '@kuvo/util-environment'

/** The gateway's address with its version's path. */
export const SSE_BASE_URL = Envs.SSE_BASE_URL

export const SSE_DEFAULTS = {
  RECONNECT_DELAY: 3000,
  MAX_RECONNECT_ATTEMPTS: 5,
  ENDPOINT_PATH: 'sse',
  X_ORIGIN_MOBILE: 'MOBILE',
  DEFAULT_LIMIT: 100,
} as const

/** Where a stream begins: with the latest message, with all earlier ones, or after one that is known. */
export const SSE_MODES = { SNAPSHOT: 'snapshot', HISTORY: 'history', FROM: 'from' } as const
export type SSEMode = (typeof SSE_MODES)[keyof typeof SSE_MODES]

export const SSE_EVENTS = { OPEN: 'open', MESSAGE: 'message', ERROR: 'error', CLOSE: 'close' } as const

export const SSE_STATES = {
  IDLE: 'idle',
  CONNECTING: 'connecting',
  CONNECTED: 'connected',
  RECONNECTING: 'reconnecting',
  DISCONNECTED: 'disconnected',
  ERROR: 'error',
} as const
export type SSEState = (typeof SSE_STATES)[keyof typeof SSE_STATES]

export const SSE_ACTIONS = {
  CONNECT_START: 'CONNECT_START',
  CONNECT_SUCCESS: 'CONNECT_SUCCESS',
  DISCONNECT: 'DISCONNECT',
  MESSAGE_RECEIVED: 'MESSAGE_RECEIVED',
  ERROR: 'ERROR',
  RECONNECT_START: 'RECONNECT_START',
  RECONNECT_ATTEMPT: 'RECONNECT_ATTEMPT',
  RESET: 'RESET',
} as const
