import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { surveyService } from './surveyService'

export type SprigOptions = {
  environmentId?: string
  userId?: string
  attributes?: Record<string, unknown>
  /** Gives the names of the events that may reach the survey service, read anew for each event. */
  sprigEnabledFn?: () => unknown
}

const state = {
  configured: false,
  suppressed: false,
  environmentId: '',
  userId: '',
  attributes: {} as Record<string, unknown>,
  sprigEnabledFn: (): unknown => [],
}

export function suppressSurveys(): void {
  state.suppressed = true
}

export function restoreSurveys(): void {
  state.suppressed = false
}

/**
 * The one way to in-app surveys. Options count from the next configuration on: the service is configured once per
 * signed-in user.
 */
export function SprigProvider(options?: SprigOptions) {
  if (options) {
    const { environmentId = '', userId = '', attributes = {}, sprigEnabledFn = () => [] } = options
    Object.assign(state, { environmentId, userId, attributes, sprigEnabledFn })
    configure()
  }
  return { trackEvent, userLogout }
}

function configure() {
  if (state.configured) return
  surveyService.configure(state.environmentId, state.userId, state.attributes)
  state.configured = true
}

async function trackEvent(eventName: string): Promise<void> {
  try {
    if (state.suppressed || !enabledEvents().includes(eventName)) return
    configure()
    AppSessionMonitor.track('Sprig track event', { eventName })
    const surveyState = await surveyService.track(eventName)
    AppSessionMonitor.track('Sprig event tracked', { eventName, surveyState })
    if (surveyState === 'READY' && !state.suppressed) surveyService.present(eventName)
  } catch (error) {
    AppSessionMonitor.captureException(error, { tags: { module: 'surveys', action: 'trackEvent', eventName } })
  }
}

function enabledEvents(): unknown[] {
  const events = state.sprigEnabledFn()
  return Array.isArray(events) ? events : []
}

function userLogout(): void {
  state.configured = false
  surveyService.logout()
}
