import {
  type GqlClient,
  getOpenIntentions,
  isIntentionFor,
  type OpenIntention,
  useOpenIntentions,
} from '@kuvo/data-access-graphql'
import type { CreateTopUpPaymentInput } from '@kuvo/shared-bff-util-documents'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { toPhoneNumber } from '../screens/PhoneNumberInput/phoneNumber'
import { getRecentTopUpPayments, type RecentTopUp } from './topUps'

export const TOP_UP = 'top-up'

/** What the phone keeps of a top-up until its person knows how it ended. */
export interface TopUpNote {
  companyCode: string
  productId: string
  amount: number
  /** The last two digits: enough to tell two phones apart, too little to know whose they are. */
  ending: string
}

export type OpenTopUp = OpenIntention<TopUpNote>

export const noteOf = ({ companyCode, productId, amount, phoneNumber }: CreateTopUpPaymentInput): TopUpNote => ({
  companyCode,
  productId,
  amount,
  ending: phoneNumber.slice(-2),
})

export const useOpenTopUps = () => useOpenIntentions<TopUpNote>(TOP_UP)

/** No request takes so long: what was paid later is another top-up. */
export const PATIENCE_MS = timeToMilliseconds(2, TIME_UNIT.minute)

/** By operation, the key of the top-up that it belongs to. The record forgets a top-up as soon as its end is known. */
const owners = new Map<string, string>()

export const noteOwner = (operationId: string, key: string) => owners.set(operationId, key)

/**
 * By which operation the server knows a top-up whose answer was lost, or didn't name it. Undefined also where another
 * one may have made it: then this one is yet to be confirmed.
 */
export async function findOperation(gqlClient: GqlClient, topUp: OpenTopUp) {
  const recent = await getRecentTopUpPayments(gqlClient, 0)
  const others = (await getOpenIntentions()).filter(
    (open): open is OpenTopUp => open.purpose === TOP_UP && open.key !== topUp.key,
  )
  const isOfAnother = ({ operationId }: RecentTopUp) =>
    (owners.get(operationId) ?? topUp.key) !== topUp.key || others.some(({ reference }) => reference === operationId)
  const [found, ...more] = recent.filter((payment) => mayHaveMade(topUp, payment) && !isOfAnother(payment))
  if (!found || more.length > 0) return undefined
  return others.some((other) => !other.reference && mayHaveMade(other, found)) ? undefined : found.operationId
}

function mayHaveMade(topUp: OpenTopUp, { companyCode, amount, phoneNumber, dateTime }: RecentTopUp) {
  const moment = Date.parse(dateTime)
  if (moment < topUp.since || moment > topUp.lastTry + PATIENCE_MS) return false
  const productId = topUp.note?.productId
  return isIntentionFor(topUp, { companyCode, productId, phoneNumber: toPhoneNumber(phoneNumber), amount })
}
