import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage } from '@kuvo/data-access-storage'

export interface SentEvent {
  id: string
  at: number
  type: string
  properties: Record<string, unknown>
}

const KEPT = 100
const storageKey = 'DEVELOPER_EVENTS'
let writing: Promise<unknown> = Promise.resolve()

/** Newest first. They are stored, so that the pages in a tab of their own see what the app sends in another. */
export async function getSentEvents(): Promise<SentEvent[]> {
  return JSON.parse((await AppStorage.getItem(storageKey)) ?? '[]')
}

export const forgetSentEvents = () => AppStorage.removeItem(storageKey)

/** Keeps a copy of every analytics event, in the form in which it leaves the phone. */
export function recordSentEvents() {
  ampli.client.add({
    name: 'developer-pages',
    type: 'destination',
    setup: async () => {},
    async execute(event) {
      const { event_type: type, event_properties: properties = {} } = event
      const at = Date.now()
      const sent = { id: `${at}-${Math.random()}`, at, type, properties }
      writing = writing.then(async () => {
        const others = await getSentEvents()
        await AppStorage.setItem(storageKey, JSON.stringify([sent, ...others].slice(0, KEPT)))
      })
      await writing
      return { code: 200, event, message: 'Kept for the developer' }
    },
  })
}
