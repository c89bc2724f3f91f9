/*
 * Declares the checkout events and their properties, such as a loan proposal's `term` as a number,
 * for the plan to merge.
 */
import { event } from './event'

export const checkoutEvents = {
  selectOriginationFlow: event<{ numberOfCartItems: number; numberOfCartSellers: number; hasDirection: boolean }>(),
  selectTotalDetails: event<{ screenName: string }>(),
  selectPaymentMethod: event<{ paymentMethod: string }>(),
  selectLoanProposal: event<{ term: number; status: string }>(),
  selectSubmitAbandonmentQuestionnaire: event<{ reason: string }>(),
}
