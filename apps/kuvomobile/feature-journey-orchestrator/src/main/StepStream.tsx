import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { parseStepData, type ServerMessage } from '@kuvo/shared-feature-orchestrator-flow'
import { SSE_MODES, SSE_STATES, useSSE } from '@kuvo/shared-realtime-sse'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { SSE_EVENTS } from '../monitoring'

interface StreamProps {
  processId: string
  onMessage: (message: ServerMessage) => void
  onConnectionChange: (isConnected: boolean) => void
}

/** Hears of each step as soon as the server takes it, for as long as this is there. It draws nothing. */
export function StepStream({ processId, onMessage, onConnectionChange }: StreamProps) {
  const { connectionState, reconnect } = useSSE({
    processId,
    mode: SSE_MODES.SNAPSHOT,
    onMessage(data) {
      const message = data as ServerMessage
      const { stepName, status } = parseStepData(message.payload)
      AppSessionMonitor.track(SSE_EVENTS.QUICK_PAY_SSE_ORCHESTRATOR_STEP_RECEIVED, {
        processId,
        stepName: stepName ?? '',
        status,
      })
      onMessage(message)
    },
  })
  const isConnected = connectionState === SSE_STATES.CONNECTED
  const tellConnection = useEffectEvent(onConnectionChange)
  useEffect(() => tellConnection(isConnected), [isConnected])

  // What a phone has put to sleep may look open and be dead.
  const wake = useEffectEvent(reconnect)
  useEffect(() => {
    let wasAway = false
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) wake()
      wasAway = state === 'background'
    })
    return () => subscription.remove()
  }, [])
  return null
}
