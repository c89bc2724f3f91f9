import { formatCurrency } from '@kuvo/currency-util-format'
import { CupoState } from '@kuvo/shared-state'
import { isPast } from './isPast'

interface Offer {
  amount?: number
  expirationDate?: string
}

interface CreditFacts {
  isGuest: boolean
  /** Whether the cart speaks of credit at all. */
  isEnabled: boolean
  isZeroPercentEligible: boolean
  isProspect: boolean
  /** What a newcomer was promised. */
  preapproval: Offer
  /** What a client may borrow beyond their line. */
  largerCredit?: Offer
  creditLine: { remainingBalance?: number; state?: CupoState }
  /** Of what is to be bought. */
  total: number
}

const noView = {
  formattedCreditLimit: '',
  formattedCupoAvailable: '',
  cupoAvailable: null as number | null,
  hasZeroAvailableCredit: false,
  hasNoAvailableCredit: false,
  exceededCreditLimit: false,
}

export type CreditView = typeof noView

/** How much credit somebody has for their cart, and whether it's enough. */
export function creditViewOf(facts: CreditFacts): CreditView {
  const promised = facts.preapproval.amount ?? 0
  const larger = facts.largerCredit?.amount ?? 0
  if (facts.isGuest || !facts.isEnabled || (facts.isZeroPercentEligible && !promised && !larger)) return noView

  if (facts.isProspect) {
    const hasExpired = isPast(facts.preapproval.expirationDate)
    return {
      formattedCreditLimit: formatCurrency(promised),
      formattedCupoAvailable: hasExpired ? '' : formatCurrency(promised),
      cupoAvailable: hasExpired ? null : promised,
      hasZeroAvailableCredit: false,
      hasNoAvailableCredit: hasExpired || promised === 0,
      exceededCreditLimit: !hasExpired && promised > 0 && facts.total > promised,
    }
  }

  const remaining = facts.creditLine.remainingBalance ?? 0
  const limit = Math.max(larger, remaining)
  const isOpen = facts.creditLine.state === CupoState.AVAILABLE
  return {
    formattedCreditLimit: formatCurrency(limit),
    formattedCupoAvailable: isOpen ? formatCurrency(limit) : '',
    cupoAvailable: isOpen ? limit : null,
    hasZeroAvailableCredit: isOpen && remaining <= 0,
    hasNoAvailableCredit: !isOpen,
    exceededCreditLimit: remaining > 0 && facts.total > limit,
  }
}
