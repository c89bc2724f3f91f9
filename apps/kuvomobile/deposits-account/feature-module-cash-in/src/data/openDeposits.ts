import type { OpenIntention } from '@kuvo/data-access-graphql'
import { TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'

export const SAVINGS_DEPOSIT = 'savings-deposit'

/** What the phone keeps of a deposit until its person knows how it ended. */
export interface DepositNote {
  amount: number
}

export type OpenDeposit = OpenIntention<DepositNote>

const endings: string[] = Object.values(TransactionNodeStatus).filter(
  (status) => status !== TransactionNodeStatus.Pending,
)

/** A status that this app doesn't know yet is no end: the money may be on its way. */
export const isOver = (status?: string | null) => endings.includes(status ?? '')
