import type { GqlClient } from '@kuvo/data-access-graphql'

export type WithClient<Input = unknown> = { gqlClient: GqlClient } & Input

/** The shop's session: its ids come from the store and may not be known yet. */
export type ShopSession = { sessionId?: string; anonymousId?: string }

export const sessionHeaders = ({ sessionId, anonymousId }: ShopSession = {}) => ({
  'x-client-oms-session': sessionId,
  'x-client-oms-anonymous': anonymousId,
})

export const tokenHeader = (authOMSToken?: string) => ({ 'x-oms-kuvo-token': authOMSToken })

/** The next page's number, as long as pages hold something. */
export const pageAfter = (page: number, found?: readonly unknown[] | null) => (found?.length ? page + 1 : null)

export function assertPage(page: number | null) {
  if (page === null) throw new Error('GraphQL Error(s): Page is required')
}
