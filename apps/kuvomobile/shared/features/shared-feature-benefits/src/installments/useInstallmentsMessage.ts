import { formatCurrency } from '@kuvo/currency-util-format'
import type { IncentivesState, LendingIncentive } from '@kuvo/shared-state'
import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import {
  INCENTIVE_TYPE,
  INCENTIVES_MAX_INSTALLMENTS_CUPO,
  KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS,
  KUVO_MARKETPLACE_MAX_CUPO_AMOUNT,
  NO_INCENTIVES_MAX_INSTALLMENTS_DATA,
} from '../vocabulary'

const holdsFor =
  (amount: number) =>
  ({ interestRate, minAmount, maxAmount }: LendingIncentive) =>
    interestRate === 0 && amount >= (minAmount ?? 0) && amount <= (maxAmount ?? Number.POSITIVE_INFINITY)

/** Beyond what a credit line usually covers, its incentive lasts no longer than this. */
const instalmentsOf = ({ type, maxInstallment }: LendingIncentive, amount: number) => {
  const isLargeForCupo = type === INCENTIVE_TYPE.CUPO && amount > KUVO_MARKETPLACE_MAX_CUPO_AMOUNT
  return isLargeForCupo ? Math.min(maxInstallment, INCENTIVES_MAX_INSTALLMENTS_CUPO.WITH_ZUVERI) : maxInstallment
}

/** In how many instalments a price can be paid. Only without interest is the amount of each known beforehand. */
export function useInstallmentsMessage({ skuAmount }: { skuAmount?: number | null }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'installments-message' })
  const incentives = useSelector((state: { incentives: IncentivesState }) => state.incentives.incentives)
  if (!skuAmount) return { installmentsMessage: undefined }

  const [best] = incentives
    .filter(holdsFor(skuAmount))
    .sort((a, b) => instalmentsOf(b, skuAmount) - instalmentsOf(a, skuAmount))
  if (best) {
    const count = instalmentsOf(best, skuAmount) || KUVO_MARKETPLACE_DEFAULT_INSTALLMENTS
    const installmentAmount = Math.ceil(skuAmount / count)
    const message = t('without-interest', { count, amount: formatCurrency(installmentAmount) })
    return { installmentsMessage: { message, type: best.type, installments: count, installmentAmount } }
  }
  const isLarge = skuAmount > KUVO_MARKETPLACE_MAX_CUPO_AMOUNT
  const count = NO_INCENTIVES_MAX_INSTALLMENTS_DATA[isLarge ? 'WITH_ZUVERI' : 'WITH_CUPO']
  const type = isLarge ? INCENTIVE_TYPE.ZUVERI : INCENTIVE_TYPE.CUPO
  return { installmentsMessage: { message: t('usual', { count }), type, installments: count } }
}
