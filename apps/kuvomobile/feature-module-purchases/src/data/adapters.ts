import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { Purchase } from '../types'
import { GET_PURCHASE_QUERY, GET_PURCHASE_WITH_CHAT_ID_QUERY, GET_PURCHASES_QUERY } from './documents'

const failure = (reason: string) => `GraphQL Error(s): ${reason || 'Unknown error'}`

export const getPurchases = ({ gqlClient }: { gqlClient: GqlClient }): Promise<{ purchases: Purchase[] }> =>
  reported('getPurchases', async (partial) => {
    const { getClientPurchases } = await request(gqlClient, GET_PURCHASES_QUERY, { failure, partial })
    return { purchases: getClientPurchases?.purchases ?? undefined }
  }).then(({ purchases = [] }) => ({ purchases }))

interface OneOfThem {
  gqlClient: GqlClient
  applicationId: string
  /** Asks for the conversation about it too. */
  includeChatId?: boolean
}

/** Null for a purchase that nobody knows. */
export const getPurchase = ({
  gqlClient,
  applicationId,
  includeChatId = false,
}: OneOfThem): Promise<{ purchase: Purchase | null }> =>
  reported('getPurchase', async (partial) => {
    const document = includeChatId ? GET_PURCHASE_WITH_CHAT_ID_QUERY : GET_PURCHASE_QUERY
    const variables = { getClientPurchaseInput: { applicationId } }
    const { getClientPurchase } = await request(gqlClient, document, { variables, failure, partial })
    return { purchase: getClientPurchase?.purchase ?? undefined }
  }).then(({ purchase = null }) => ({ purchase }))

/** Data will do with an error beside it; nothing beside an error is no empty answer, but a failure. */
async function reported<Answer extends object>(
  name: string,
  ask: (partial: (error: unknown) => void) => Promise<Answer>,
) {
  try {
    let problem: unknown
    const answer = await ask((error) => {
      problem = error
    })
    if (problem && Object.values(answer).every((part) => part === undefined)) throw problem
    return answer
  } catch (error) {
    AppSessionMonitor.captureException(error)
    void Logger.loggerRequest({ response: error, description: `Error in ${name}` })
    throw error
  }
}
