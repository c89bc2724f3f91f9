import { HttpClient } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useContext, useEffect } from 'react'
import { AppState } from 'react-native'
import { KUVO_TRACE_ID_HEADER, SESSION_TIMEOUT_IN_MILLISECONDS } from './constants'
import { TraceIdContext } from './TraceIdSessionProvider'

/** Hands the id to requests and recording, and makes a new one when the user comes back after a long time away. */
export function TraceIdManager() {
  const { traceId, setTraceId } = useContext(TraceIdContext)

  useEffect(() => {
    AppSessionMonitor.setProperties({ traceId })
    HttpClient.setCommonHeader(KUVO_TRACE_ID_HEADER, traceId)
  }, [traceId])

  useEffect(() => {
    let lastState = AppState.currentState
    let leftAt = Date.now()
    const subscription = AppState.addEventListener('change', (state) => {
      if (lastState === 'active' && state !== 'active') leftAt = Date.now()
      const isBack = lastState !== 'active' && state === 'active'
      if (isBack && Date.now() - leftAt > SESSION_TIMEOUT_IN_MILLISECONDS) setTraceId(crypto.randomUUID())
      lastState = state
    })
    return () => subscription.remove()
  }, [setTraceId])

  return null
}
