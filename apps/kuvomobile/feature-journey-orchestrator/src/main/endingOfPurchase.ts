import { currentTime, type GqlClient, request } from '@kuvo/data-access-graphql'
import type { OpenPurchase } from '@kuvo/shared-feature-orchestrator-flow'
import { GET_SERVER_MESSAGES_QUERY, latestServerMessage } from '../data/serverMessages'
import { endingOf } from '../steps/endingOf'
import { stepsThatPay } from '../steps/stepsThatPay'
import { parseStepData } from './parseStepData'

/** No request takes so long. Without an answer until then, it never arrived. */
const LOST_MS = 2 * 60_000

const CALLED_OFF = 'checkout-closed-user-exit'

/** Asks the server how a purchase has ended, if it has. Whoever has called it off themselves knows. */
export async function endingOfPurchase(gqlClient: GqlClient, { note, lastTry, isAnswered }: OpenPurchase) {
  const { getServerMessages } = await request(gqlClient, GET_SERVER_MESSAGES_QUERY, {
    variables: { input: { processId: note?.processId ?? '' } },
    failure: 'Error fetching what became of a purchase',
  })
  const latest = latestServerMessage(getServerMessages)
  const step = parseStepData(latest?.payload)
  if (step.statusReason === CALLED_OFF) return 'called-off'
  // Who may choose again has not paid. While their press is still on its way, they only seem to.
  const isNewer = Date.parse(latest?.timestamp ?? '') > lastTry
  const isLost = !isAnswered && currentTime() - lastTry > LOST_MS
  if (stepsThatPay.includes(step.stepName ?? '') && (isNewer || isLost)) return 'closed'
  return endingOf(step)
}
