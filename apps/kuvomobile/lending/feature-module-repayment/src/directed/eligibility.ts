import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { DirectedPaymentEligibility } from '@kuvo/shared-bff-util-documents'
import { useAuth } from '@kuvo/shared-state'
import type { BnplTransaction } from '../data/purchase'

/** Whether this client knows payments for one purchase at all. */
export function useHasDirectedPayments() {
  const { id } = useAuth()
  return getToggle(LENDING_FEATURE_TOGGLES.ENABLE_DIRECTED_PAYMENTS, false, { client_id: id || 'unknown' })
}

/** Whether nothing else has to be paid before this purchase. */
export const isPayableAlone = ({ directedPaymentEligibility }: Pick<BnplTransaction, 'directedPaymentEligibility'>) =>
  directedPaymentEligibility === DirectedPaymentEligibility.Available ||
  directedPaymentEligibility === DirectedPaymentEligibility.AvailableLastInstallment
