import { getToggleWithConfig, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { CashAdvanceStatus } from '@kuvo/shared-bff-util-documents'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { type CashAdvanceState, mapEligibilityToState } from './mapEligibilityToState'

/** What the client's cash advance is at: an offer, an application or a loan; nothing for most. */
export function useCashAdvanceState(): CashAdvanceState | undefined {
  const eligibility = useAppSelector(({ lending }) => lending.cashAdvanceEligibility)
  const configured = getToggleWithConfig<{ maxAmount: number; maxTenure: number } | null>(
    LENDING_FEATURE_TOGGLES.CASH_ADVANCE_RELEASE,
    null,
  )
  if (!configured) return mapEligibilityToState(eligibility)
  const { maxAmount, maxTenure } = configured
  return { status: CashAdvanceStatus.Available, amount: maxAmount, expiryDate: '', maxTenure }
}
