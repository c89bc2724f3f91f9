import { CashAdvanceRejectionReason, CashAdvanceStatus } from '@kuvo/shared-bff-util-documents'
import type { CashAdvanceEligibility } from '@kuvo/shared-state'

export interface CashAdvanceOffer {
  status: typeof CashAdvanceStatus.Available
  amount: number
  /** Empty when nothing is known of an end. */
  expiryDate: string
  maxTenure: number
}

export type CashAdvanceState =
  | CashAdvanceOffer
  | { status: typeof CashAdvanceRejectionReason.Processing; amount: number }
  | { status: typeof CashAdvanceRejectionReason.Error }
  // The server doesn't say what an active advance still costs.
  | { status: typeof CashAdvanceRejectionReason.ActiveLoan; amount: number }

export function mapEligibilityToState(eligibility?: CashAdvanceEligibility | null): CashAdvanceState | undefined {
  if (!eligibility) return undefined
  const { status, rejectionReason, limits } = eligibility
  const amount = limits?.maxAmount ?? 0
  if (status === CashAdvanceStatus.Available) {
    return { status, amount, expiryDate: limits?.to ?? '', maxTenure: limits?.maxTenure ?? 0 }
  }
  switch (rejectionReason) {
    case CashAdvanceRejectionReason.Error:
      return { status: rejectionReason }
    case CashAdvanceRejectionReason.Processing:
    case CashAdvanceRejectionReason.ActiveLoan:
      return { status: rejectionReason, amount }
    default:
      return undefined
  }
}
