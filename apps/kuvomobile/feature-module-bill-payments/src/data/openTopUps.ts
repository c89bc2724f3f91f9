import { type GqlClient, type OpenIntention, useOpenIntentions } from '@kuvo/data-access-graphql'
import type { CreateTopUpPaymentInput } from '@kuvo/shared-bff-util-documents'
import { getRecentTopUpPayments } from './topUps'

export const TOP_UP = 'top-up'

/** What the phone keeps of a top-up until its person knows how it ended. */
export interface TopUpNote {
  companyCode: string
  amount: number
  /** The last two digits: enough to tell two phones apart, too little to know whose they are. */
  ending: string
}

export type OpenTopUp = OpenIntention<TopUpNote>

export const noteOf = ({ companyCode, amount, phoneNumber }: CreateTopUpPaymentInput): TopUpNote => ({
  companyCode,
  amount,
  ending: phoneNumber.slice(-2),
})

export const useOpenTopUps = () => useOpenIntentions<TopUpNote>(TOP_UP)

/** By which operation the server knows a top-up whose answer was lost, or didn't name it. */
export async function findOperation(gqlClient: GqlClient, { companyCode, amount, ending }: TopUpNote, since: number) {
  const recent = await getRecentTopUpPayments(gqlClient, 0)
  return recent.find(
    (payment) =>
      payment.companyCode === companyCode &&
      payment.amount === amount &&
      payment.phoneNumber.endsWith(ending) &&
      Date.parse(payment.dateTime) >= since,
  )?.operationId
}
