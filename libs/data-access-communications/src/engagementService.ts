import { askService, sendToService } from '@kuvo/util-service-sinks'
import type { CommunicationsChannel, Completion, SubscriptionType } from './CommunicationsTypes'

export type ContentCard = {
  id: string
  title?: string
  cardDescription?: string
  image?: string
  url?: string
  domain?: string
  extras: Record<string, string>
}

/** A message that the service shows inside the app, or a push notification that a person opened. */
export type EngagementMessage = { id: string; type: 'in-app' | 'push'; title: string; body?: string; url?: string }

let userId = ''
let cards: ContentCard[] = []

/** Stands in for the engagement service's client. */
export const engagementService = {
  changeUser(id: string) {
    if (id !== userId) cards = []
    userId = id
    engagementService.set('user', id)
  },

  /** Tells the service a fact about the current user; the completion hears whether it arrived. */
  async set(what: string, value: unknown, completion?: Completion, details?: Record<string, unknown>) {
    const isSet = await sendToService('engagement', { userId, set: what, value, ...details })
    completion?.(undefined, isSet)
  },

  /** What the current user wants by each way; nothing where no service keeps it. */
  getSubscriptions: () =>
    askService<Partial<Record<CommunicationsChannel, SubscriptionType>>>('engagement/subscriptions', {
      person: userId,
    }),

  getCachedContentCards: async () => cards,

  async getContentCards() {
    const asked = userId
    const fresh = (await askService<ContentCard[]>('engagement/cards', { person: asked })) ?? []
    // Nobody gets what was meant for who was here before.
    if (asked === userId) cards = fresh
    return cards
  },

  /** Messages that this device hasn't taken yet. */
  getMessages: async () => (await askService<EngagementMessage[]>('engagement/messages', { person: userId })) ?? [],
}
