import type { OpenIntention } from '@kuvo/data-access-graphql'

export const SAVINGS_DEPOSIT = 'savings-deposit'

/** What the phone keeps of a deposit until its person knows how it ended. */
export interface DepositNote {
  amount: number
}

export type OpenDeposit = OpenIntention<DepositNote>
