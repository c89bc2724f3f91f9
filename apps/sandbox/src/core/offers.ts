import type { Hono } from 'hono'
import { announcements, campaigns } from './announcements.ts'
import { callerOf } from './caller.ts'
import { findPerson } from './people.ts'
import { receivedFrom } from './sinks.ts'

/** What outside services have for somebody unless a walk prepares something: nothing. */
const nothing: Record<string, unknown> = {
  'engagement/cards': [],
  'engagement/messages': [],
  'engagement/surveys': { state: 'NO_SURVEY' },
  updates: null,
}

/** These are handed out once. */
const fleeting = ['engagement/messages']

const prepared = new Map<string, Record<string, unknown>>()

/** Content cards, messages, surveys and updates, as each outside service would answer. */
export function offers(app: Hono) {
  // { "engagement/cards": [{ "id": "…", "title": "…" }] }
  app.post('/people/:who/offers', async (context) => {
    const who = findPerson(context.req.param('who'))?.id ?? context.req.param('who')
    prepared.set(who, { ...prepared.get(who), ...(await context.req.json<Record<string, unknown>>()) })
    return context.body(null, 204)
  })

  // By which ways somebody wants to hear from the company, as the service was last told.
  app.get('/engagement/subscriptions', (context) => {
    const { person } = callerOf(context.req.raw.headers, context.req.query())
    const told = person ? receivedFrom('engagement', { who: person.id }) : []
    const email = told.findLast(({ record }) => record.set === 'emailSubscription')?.record.value ?? 'subscribed'
    return context.json({ email })
  })

  for (const [path, usual] of Object.entries(nothing)) {
    app.get(`/${path}`, (context) => {
      const { person, texts } = callerOf(context.req.raw.headers, context.req.query())
      const own = [person?.id ?? '', ...texts].map((who) => prepared.get(who)).find((offer) => offer && path in offer)
      const offer = own?.[path]
      if (own && fleeting.includes(path)) delete own[path]
      if (offer === undefined && path === 'engagement/cards') {
        return context.json((person ? campaigns : announcements)(context.req.header('host')))
      }
      return context.json(offer ?? usual)
    })
  }
}
