import { redact } from '@kuvo/util-redaction'
import { sendToService, serviceAddress } from '@kuvo/util-service-sinks'
import { afterFirstScreen, delay } from '@kuvo/utils'
import type { MiddlewareOptions, Properties, ReportContext, StoreMiddleware } from '../types'
import { recordConsole } from './recordConsole'
import { recordRequests } from './recordRequests'
import type { Entry, RecorderOptions } from './types'

const FLUSH_AFTER_MS = 500

let recording = false
let hasSent = false
let entries: Entry[] = []
let userId: string | undefined
let sessionTraits: Properties = {}
/** What waits to be sent of whoever was here before. */
let earlier: Record<string, unknown>[] = []

function record(entry: Entry) {
  if (!recording) return
  // The start is recorded too, but its connection is the first screen's.
  if (entries.length === 0) void (hasSent ? delay(FLUSH_AFTER_MS) : afterFirstScreen()).then(flush)
  entries.push({ at: Date.now(), ...entry })
}

function flush() {
  closeBatch()
  if (earlier.length === 0) return
  hasSent = true
  for (const batch of earlier) sendToService('session-recording', batch)
  earlier = []
}

function closeBatch() {
  if (entries.length === 0) return
  const batch = entries.flatMap((entry) => {
    try {
      return [JSON.parse(JSON.stringify(redact(entry))) as Entry]
    } catch {
      return []
    }
  })
  entries = []
  earlier.push({ userId, traits: sessionTraits, entries: batch })
}

/** Stands in for the recording service's client, with the same operations. */
export const sessionRecorder = {
  init(applicationId: string, options: RecorderOptions) {
    if (recording || !serviceAddress('session-recording')) return
    recording = true
    record({ type: 'start', applicationId, redactionTags: options.redactionTags })
    recordRequests(record, options.network)
    recordConsole(record, options.console)
  },

  identify(user: string | Properties, traits?: Properties) {
    if (typeof user === 'string' && (user || undefined) !== userId) {
      // What was recorded until now isn't the next person's.
      closeBatch()
      userId = user || undefined
    }
    sessionTraits = { ...sessionTraits, ...(typeof user === 'string' ? traits : user) }
    record({ type: 'identify', userId, traits: sessionTraits })
  },

  captureException(error: unknown, context?: ReportContext) {
    const { name, message, stack } = error instanceof Error ? error : { message: error }
    record({ type: 'exception', name, message, stack, ...context })
  },

  captureMessage(message: string, context?: ReportContext) {
    record({ type: 'message', message, ...context })
  },

  track(event: string, properties?: Properties) {
    record({ type: 'track', event, properties })
  },

  reduxMiddleware({ actionSanitizer = (action) => action }: MiddlewareOptions = {}): StoreMiddleware {
    return () => (next) => (action) => {
      if (recording && isAction(action)) {
        const recorded = actionSanitizer(action)
        if (recorded) record({ type: 'action', action: recorded })
      }
      return next(action)
    }
  },
}

function isAction(action: unknown): action is { type: string } {
  return typeof action === 'object' && action !== null && 'type' in action && typeof action.type === 'string'
}
