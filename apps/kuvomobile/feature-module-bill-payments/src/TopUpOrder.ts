import type { RecentTopUp } from './data/topUps'
import { toPhoneNumber } from './screens/PhoneNumberInput/phoneNumber'

/** A top-up as somebody has chosen it, from the catalogue to its end. */
export interface TopUpOrder {
  companyCode: string
  companyName: string
  /** The phone's number: ten digits. */
  identifierValue: string
  productId: string
  /** What it's called, if it's more than balance. */
  packageName?: string
  amount: number
}

/** What the catalogue is opened with. */
export type TopUpReceiver = Pick<TopUpOrder, 'companyCode' | 'companyName' | 'identifierValue'>

/** To top up the same phone again. */
export const receiverOf = ({
  companyCode,
  operatorName,
  phoneNumber,
}: Pick<RecentTopUp, 'companyCode' | 'operatorName' | 'phoneNumber'>): TopUpReceiver => ({
  companyCode,
  companyName: operatorName,
  identifierValue: toPhoneNumber(phoneNumber),
})
