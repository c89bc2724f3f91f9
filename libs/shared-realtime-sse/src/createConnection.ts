/*
 * Keeps one process's event stream going and holds its state. `connect` opens the stream; what it
 * reports passes through `sseReducer` first and then goes to the observers and the caller's
 * callbacks. A failure of the stream leads to `tryAgain`, which waits and connects once more,
 * until the attempts are used up or a terminal message ends it all. At most one stream and one
 * timer exist at a time, and `hangUp` clears both.
 */
import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { buildSSEUrl } from './buildSSEUrl'
import { SSE_ACTIONS, SSE_DEFAULTS, SSE_MODES, type SSEMode } from './constants'
import { openStream } from './openStream'
import { parseSSEMessage, type SSEMessage } from './parseSSEMessage'
import { createInitialState, type SSEAction, type SSEFailure, sseReducer } from './sseReducer'

export interface SSEOptions {
  processId: string
  /** Where the first connection begins. */
  mode?: SSEMode
  lastEventId?: string | null
  limit?: number
  autoReconnect?: boolean
  /** Goes on after the last message seen, instead of beginning as the first time. */
  resumeOnReconnect?: boolean
  maxReconnectAttempts?: number
  reconnectDelay?: number
  onOpen?: () => void
  onMessage?: (message: SSEMessage) => void
  onError?: (error: SSEFailure) => void
  /** It is over: a message ended it, or all attempts are used up. */
  onClose?: () => void
  isTerminalMessage?: (message: SSEMessage) => boolean
}

/** One process's stream, opened anew when it fails. `read` gives the options of the moment. */
export function createConnection(read: () => SSEOptions, initialEventId?: string | null) {
  // Serves a reconnection that happens before any message has brought an id. The first connection
  // takes `lastEventId` from the options instead.
  let state = createInitialState(initialEventId)
  let stream: ReturnType<typeof openStream> | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  const observers = new Set<() => void>()

  function apply(action: SSEAction) {
    state = sseReducer(state, action)
    for (const observer of observers) observer()
  }

  function fail(error: SSEFailure) {
    apply({ type: SSE_ACTIONS.ERROR, payload: error })
    read().onError?.(error)
  }

  function hangUp() {
    clearTimeout(timer)
    stream?.close()
    // Must be emptied, or `connect` would take the closed stream for a live one and do nothing.
    stream = undefined
  }

  function end() {
    hangUp()
    apply({ type: SSE_ACTIONS.DISCONNECT })
    read().onClose?.()
  }

  function connect(isReconnection = false) {
    // A failed stream keeps its place until `hangUp`, so a call while a retry is waiting changes
    // nothing.
    if (stream) return
    const { processId, mode, lastEventId, limit, resumeOnReconnect = true } = read()
    // No retry follows: waiting wouldn't bring an id.
    if (!processId) return fail(new Error('processId is required'))
    clearTimeout(timer)
    apply({ type: SSE_ACTIONS.CONNECT_START })

    // With 42 as the last id seen, a reconnection asks for /from/42. If no id is known, it begins
    // as the options say.
    const resumed = isReconnection && resumeOnReconnect ? state.lastEventId : null
    const place = resumed ? { mode: SSE_MODES.FROM, eventId: resumed } : { mode, eventId: lastEventId }
    const headers = {
      Authorization: `Bearer ${getDefaultAuthToken()}`,
      'X-Origin': SSE_DEFAULTS.X_ORIGIN_MOBILE,
    }
    stream = openStream(buildSSEUrl({ processId, limit, ...place }), headers, {
      open() {
        apply({ type: SSE_ACTIONS.CONNECT_SUCCESS })
        read().onOpen?.()
      },
      message: hear,
      error(error) {
        fail(error instanceof Error ? error : new Error('SSE connection error'))
        tryAgain()
      },
    })
  }

  function hear(event: { data: string }) {
    const parsed = parseSSEMessage(event)
    if (parsed.type === 'parse-error') return fail(parsed.error)
    // Reported to `onError` only: it isn't added to the messages, and the stream stays open.
    if (parsed.type === 'error') return fail(parsed.data)
    const { onMessage, isTerminalMessage } = read()
    // Applied before the callback, so `getState` already holds the message when `onMessage` runs.
    apply({ type: SSE_ACTIONS.MESSAGE_RECEIVED, payload: parsed.data })
    onMessage?.(parsed.data)
    if (isTerminalMessage?.(parsed.data)) end()
  }

  function tryAgain() {
    const {
      autoReconnect = true,
      maxReconnectAttempts = SSE_DEFAULTS.MAX_RECONNECT_ATTEMPTS,
      reconnectDelay = SSE_DEFAULTS.RECONNECT_DELAY,
    } = read()
    // By default five retries follow a first failure, 3000 ms apart; the sixth failure in a row
    // finds the count at 5 and ends it. A stream that opens sets the count back to 0.
    if (state.reconnectAttempts >= maxReconnectAttempts) return end()
    if (!autoReconnect) return
    apply({ type: SSE_ACTIONS.RECONNECT_ATTEMPT })
    clearTimeout(timer)
    timer = setTimeout(() => {
      hangUp()
      connect(true)
    }, reconnectDelay)
  }

  return {
    getState: () => state,
    observe(observer: () => void) {
      observers.add(observer)
      return () => {
        observers.delete(observer)
      }
    },
    // Drops whatever it is called with, so that an argument can't pass for `isReconnection`.
    connect: () => connect(),
    /** Opens it anew at once, for who knows that it can't be alive any more. It uses up no attempt. */
    reconnect() {
      hangUp()
      apply({ type: SSE_ACTIONS.RECONNECT_START })
      connect(true)
    },
    /** Nothing is heard any more until it is connected again. */
    close: hangUp,
    // Forgets messages, errors and attempts, but doesn't connect by itself.
    reset(initialEventId?: string | null) {
      hangUp()
      apply({ type: SSE_ACTIONS.RESET, payload: { initialEventId } })
    },
  }
}
