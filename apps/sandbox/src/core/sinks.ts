import type { Hono } from 'hono'
import { callerOf } from './caller.ts'
import { findPerson } from './people.ts'

type Received = { at: string; headers: Record<string, string>; record: Record<string, unknown> }

const KEPT = 5000
const received = new Map<string, Received[]>()

function keep(service: string, request: Request, records: unknown[]) {
  const headers = Object.fromEntries(request.headers)
  const at = new Date().toISOString()
  const kept = received.get(service) ?? []
  for (const record of records) kept.push({ at, headers, record: (record ?? {}) as Received['record'] })
  received.set(service, kept.slice(-KEPT))
}

/** What a service was told by somebody, oldest first; by everybody, when nobody is named. */
export function receivedFrom(service: string, { who, session }: { who?: string; session?: string }) {
  const person = findPerson(who)
  return (received.get(service) ?? []).filter(({ headers, record }) => {
    if (!who && !session) return true
    const caller = callerOf(new Headers(headers), record)
    return (
      (who && (person ? caller.person === person : caller.texts.has(who))) || (session && caller.texts.has(session))
    )
  })
}

/** Outside services that only listen. What the app told them can be read back, oldest first. */
export function sinks(app: Hono) {
  // The analytics library's own HTTP API: it sends events in batches and repeats what isn't confirmed in this form.
  app.post('/sinks/analytics', async (context) => {
    const text = await context.req.text()
    const { events = [] } = JSON.parse(text) as { events?: unknown[] }
    keep('analytics', context.req.raw, events)
    const size = { events_ingested: events.length, payload_size_bytes: text.length }
    return context.json({ code: 200, ...size, server_upload_time: Date.now() })
  })

  app.post('/sinks/:service', async (context) => {
    keep(context.req.param('service'), context.req.raw, [await context.req.json()])
    return context.body(null, 204)
  })

  app.post('/api/logger/mobile-app', async (context) => {
    keep('logger', context.req.raw, [await context.req.json()])
    return context.json({ received: true })
  })

  app.get('/sinks/:service', (context) => {
    const { person: who, session } = context.req.query()
    return context.json(receivedFrom(context.req.param('service'), { who, session }))
  })
}
