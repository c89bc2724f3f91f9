import { formatCurrency } from '@kuvo/currency-util-format'
import type { LendingIncentive, SharedState } from '@kuvo/shared-state'
import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import { useCanPayInInstallments, useInterestFreeIncentives } from '../promotion/useInterestFree'
import {
  INCENTIVE_TYPE,
  INCENTIVES_MAX_INSTALLMENTS_CUPO,
  KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS,
  KUVO_MARKETPLACE_MAX_CUPO_AMOUNT,
  NO_INCENTIVES_MAX_INSTALLMENTS_DATA,
} from '../vocabulary'

/** Beyond what a credit line usually covers, its incentive lasts no longer than this. */
const instalmentsOf = ({ type, maxInstallment }: LendingIncentive, amount: number) => {
  const isLargeForCupo = type === INCENTIVE_TYPE.CUPO && amount > KUVO_MARKETPLACE_MAX_CUPO_AMOUNT
  return isLargeForCupo ? Math.min(maxInstallment, INCENTIVES_MAX_INSTALLMENTS_CUPO.WITH_ZUVERI) : maxInstallment
}

/** In how many instalments this person can pay a price, if they can. Only without interest is the amount of each known beforehand. */
export function useInstallmentsMessage({ skuAmount }: { skuAmount?: number | null }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'installments-message' })
  const incentives = useInterestFreeIncentives({ amount: skuAmount ?? undefined })
  // The longest terms belong to the larger credit, and so to whom it is offered.
  const hasLargerCredit = useSelector(({ lending }: SharedState) =>
    Boolean(lending.eligibilityConfig?.zuveriPreapproval?.segment),
  )
  const canPay = useCanPayInInstallments()
  const isPending = useSelector(({ incentives }: SharedState) => incentives.isPending)
  if (!skuAmount || !canPay || isPending) return { installmentsMessage: undefined }

  const [best] = incentives.sort((a, b) => instalmentsOf(b, skuAmount) - instalmentsOf(a, skuAmount))
  if (best) {
    const count = instalmentsOf(best, skuAmount) || KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS
    const installmentAmount = Math.ceil(skuAmount / count)
    const message = t('without-interest', { count, amount: formatCurrency(installmentAmount) })
    return { installmentsMessage: { message, type: best.type, installments: count, installmentAmount } }
  }
  const isLarge = hasLargerCredit && skuAmount > KUVO_MARKETPLACE_MAX_CUPO_AMOUNT
  const count = NO_INCENTIVES_MAX_INSTALLMENTS_DATA[isLarge ? 'WITH_ZUVERI' : 'WITH_CUPO']
  const type = isLarge ? INCENTIVE_TYPE.ZUVERI : INCENTIVE_TYPE.CUPO
  return { installmentsMessage: { message: t('usual', { count }), type, installments: count } }
}
