/*
 * Draws a fresh id for a login, stores it, spreads it to the clients, analytics and monitoring,
 * and then hands it to `createSessionAdapter`. The order matters: by the time the adapter gets the
 * GraphQL client, the common headers already carry the new id.
 */
import { AmpliConfig } from '@kuvo/data-access-analytics'
import { type GqlClient, setGqlCommonHeader } from '@kuvo/data-access-graphql'
import { HTTP_HEADERS, HttpClient } from '@kuvo/data-access-request-client'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { AuthenticationType } from '@kuvo/shared-state'
import { createSessionAdapter } from '../data/createSessionAdapter'
import { reportable } from '../events/reportable'

type Options = { userId: string; authType: AuthenticationType; gqlClient: GqlClient; deviceModel: string }

/** Gives a login its own session id and announces it to whoever goes by it. */
export async function transitionSession({ userId, authType, gqlClient, deviceModel }: Options) {
  const sessionId = crypto.randomUUID()
  try {
    await AppStorage.setItem(StorageKeys.KUVO_SESSION_ID, sessionId)
    announceSession(sessionId)
    await createSessionAdapter(gqlClient, { sessionId, deviceModel, authType })
  } catch (error) {
    // Whichever of the three steps fails, those after it are skipped, the failure is reported and
    // the login goes on: the caller gets the id either way.
    AppSessionMonitor.captureException(reportable(error), {
      tags: { context: 'transitionSession.createSessionAdapter', authType, userId, sessionId },
    })
  }
  return { sessionId }
}

/** Both clients, analytics and the recording carry the session's id from now on. */
export function announceSession(sessionId: string) {
  // REST and GraphQL keep separate common headers, so both have to be set.
  HttpClient.setCommonHeader(HTTP_HEADERS.SESSION_ID, sessionId)
  setGqlCommonHeader(HTTP_HEADERS.SESSION_ID, sessionId)
  AmpliConfig.AmplitudePropsConfigurator().setKuvoSessionId(sessionId)
  AppSessionMonitor.setProperties({ kuvoSessionId: sessionId })
}
