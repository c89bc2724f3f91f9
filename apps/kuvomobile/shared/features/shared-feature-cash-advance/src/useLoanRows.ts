import { formatCurrency } from '@kuvo/currency-util-format'
import { numberToPercentage } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import type { CashAdvanceLoanProposal } from './types'

const rateText = (rate: number) => numberToPercentage(rate, 2).replace('.', ',')

/** What a loan costs, line by line. What is free or not known yet has none. */
export function useLoanRows(loan: CashAdvanceLoanProposal): [string, string | undefined][] {
  const { t } = useTranslation('shared-feature-cash-advance', { keyPrefix: 'loan-rows' })
  const { tenure, monthlyAmount, totalCost, interestAndGuarantee, apr, fga, firstPaymentDate } = loan
  return [
    [t('instalments'), t('instalments-value', { count: tenure, amount: formatCurrency(monthlyAmount) })],
    [t('first-date'), firstPaymentDate],
    // Rounding alone may leave a peso or two.
    [t('cost'), apr > 0 || fga > 0 ? formatCurrency(Math.max(0, interestAndGuarantee)) : undefined],
    [t('total'), formatCurrency(totalCost)],
    [t('rate'), apr > 0 ? rateText(apr) : undefined],
    [t('guarantee'), fga > 0 ? rateText(fga) : undefined],
  ]
}
