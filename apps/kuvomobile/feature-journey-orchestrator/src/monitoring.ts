/** How the session monitor knows this journey. */
export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-feature-journey-orchestrator'

export const SessionMonitorEvent = { ORCHESTRATOR_POLL_REQUEST: 'orchestrator-poll-request' } as const

export const SSE_EVENTS = {
  QUICK_PAY_SSE_ORCHESTRATOR_STEP_RECEIVED: 'QUICK_PAY_SSE_ORCHESTRATOR_STEP_RECEIVED',
} as const
