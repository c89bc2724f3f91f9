/*
 * Reports survey events to the 'surveys' sink and asks the engagement endpoint whether a survey is
 * due. The visitor that configure stores is shared by the later calls, so configure has to come
 * first; without it their userId is undefined.
 */
import { askService, sendToService } from '@kuvo/util-service-sinks'

export type SurveyState = 'READY' | 'NO_SURVEY' | 'DISABLED'

let visitor: { environmentId: string; userId: string; attributes: Record<string, unknown> } | undefined

/** Stands in for the survey service's client: it decides whether a survey is due; the app asks it to show it. */
export const surveyService = {
  configure(environmentId: string, userId: string, attributes: Record<string, unknown>) {
    visitor = { environmentId, userId, attributes }
    sendToService('surveys', { type: 'configure', ...visitor })
  },

  async track(eventName: string): Promise<SurveyState> {
    sendToService('surveys', { type: 'track', eventName, userId: visitor?.userId })
    const answer = await askService<{ state: SurveyState }>('engagement/surveys', {
      person: visitor?.userId ?? '',
      event: eventName,
    })
    // A missing answer counts as DISABLED, so the caller presents nothing.
    return answer?.state ?? 'DISABLED'
  },

  present(eventName: string) {
    sendToService('surveys', { type: 'present', eventName, userId: visitor?.userId })
  },

  logout() {
    // Sent before the visitor is cleared, or the message would lose its userId.
    sendToService('surveys', { type: 'logout', userId: visitor?.userId })
    visitor = undefined
  },
}
