/*
 * Holds the state of a connection and computes the next one from an action, without side effects.
 * `createConnection` sends the actions and reads `lastEventId` and `reconnectAttempts` back to
 * decide where to resume and whether to try again. Each known action gives a new object, so
 * observers can tell a change by comparing references.
 */
import { SSE_ACTIONS, SSE_STATES, type SSEState } from './constants'
import type { SSEMessage } from './parseSSEMessage'

/** Why a stream doesn't work, or what the gateway says is wrong. */
export type SSEFailure = Error | SSEMessage

export interface SSEConnection {
  connectionState: SSEState
  lastMessage: SSEMessage | null
  /** All since the beginning, the oldest first. */
  messages: SSEMessage[]
  /**
   * Where a resumed stream goes on; it outlasts errors and disconnections, but not a reset.
   */
  lastEventId: string | null
  lastError: SSEFailure | null
  /** Since the stream was last open. */
  reconnectAttempts: number
}

type Actions = typeof SSE_ACTIONS
export type SSEAction =
  | {
      type: Actions['CONNECT_START' | 'CONNECT_SUCCESS' | 'DISCONNECT' | 'RECONNECT_START' | 'RECONNECT_ATTEMPT']
    }
  | { type: Actions['MESSAGE_RECEIVED']; payload: SSEMessage }
  | { type: Actions['ERROR']; payload: SSEFailure }
  | { type: Actions['RESET']; payload?: { initialEventId?: string | null } }

export const createInitialState = (initialEventId: string | null = null): SSEConnection => ({
  connectionState: SSE_STATES.IDLE,
  lastMessage: null,
  messages: [],
  lastEventId: initialEventId,
  lastError: null,
  reconnectAttempts: 0,
})

export function sseReducer(state: SSEConnection, action: SSEAction): SSEConnection {
  switch (action.type) {
    case SSE_ACTIONS.CONNECT_START:
      return { ...state, connectionState: SSE_STATES.CONNECTING }
    case SSE_ACTIONS.CONNECT_SUCCESS:
      // Only a stream that has really opened clears the error and the count; were this done in
      // `CONNECT_START`, the retries would never run out.
      return { ...state, connectionState: SSE_STATES.CONNECTED, lastError: null, reconnectAttempts: 0 }
    case SSE_ACTIONS.DISCONNECT:
      return { ...state, connectionState: SSE_STATES.DISCONNECTED }
    case SSE_ACTIONS.MESSAGE_RECEIVED: {
      const { payload } = action
      // Nothing is filtered out, so a stream that begins anew may add messages already held. A
      // message without an id keeps the earlier one; 7 is stored as '7'.
      return {
        ...state,
        lastMessage: payload,
        messages: [...state.messages, payload],
        lastEventId: payload.eventId ? String(payload.eventId) : state.lastEventId,
      }
    }
    case SSE_ACTIONS.ERROR:
      return { ...state, connectionState: SSE_STATES.ERROR, lastError: action.payload }
    case SSE_ACTIONS.RECONNECT_START:
      return { ...state, connectionState: SSE_STATES.RECONNECTING }
    case SSE_ACTIONS.RECONNECT_ATTEMPT:
      return {
        ...state,
        connectionState: SSE_STATES.RECONNECTING,
        reconnectAttempts: state.reconnectAttempts + 1,
      }
    case SSE_ACTIONS.RESET:
      // With no id given, `undefined` becomes null through the default parameter.
      return createInitialState(action.payload?.initialEventId)
    default:
      return state
  }
}
