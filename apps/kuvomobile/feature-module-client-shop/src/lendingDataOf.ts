import type { LendingData, LendingState } from '@kuvo/shared-state'

type Credit = Pick<LendingState, 'kuvoCupo' | 'preapproval' | 'eligibilityConfig'>

/** A date that is missing, or can't be read, holds no longer. */
const isToCome = (date = '') => Date.parse(date) > Date.now()

/** The credit with which somebody could pay now. A larger one goes first. */
export function lendingDataOf({ kuvoCupo, preapproval, eligibilityConfig }: Credit): LendingData {
  const { remainingBalance, state, isPurchaseAffordable } = kuvoCupo
  const cupo = { remainingBalance, state, isPurchaseAffordable }
  const larger = eligibilityConfig.zuveriPreapproval
  if (isToCome(larger?.expirationDate)) {
    return { cupo, preaproval: { amount: larger?.amount, isExpired: false, type: 'zuveri' } }
  }
  const [day] = (preapproval.expirationDate ?? '').split('T')
  if (!preapproval.used && isToCome(day)) {
    return { cupo, preaproval: { amount: preapproval.amount, isExpired: false, type: 'preapproval' } }
  }
  return { cupo }
}
