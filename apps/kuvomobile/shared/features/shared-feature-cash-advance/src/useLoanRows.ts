import { formatCurrency } from '@kuvo/currency-util-format'
import { numberToPercentage } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import type { CashAdvanceLoanProposal } from './types'

type Row = [label: string, value: string | undefined]

const rateText = (rate: number) => (rate > 0 ? numberToPercentage(rate, 2).replace('.', ',') : undefined)

/** What a loan costs, line by line, and its rates. What is free or not known yet has no value. */
export function useLoanRows(loan: CashAdvanceLoanProposal): { costs: Row[]; rates: Row[] } {
  const { t } = useTranslation('shared-feature-cash-advance', { keyPrefix: 'loan-rows' })
  const { tenure, monthlyAmount, totalCost, interestAndGuarantee, apr, fga, firstPaymentDate } = loan
  return {
    costs: [
      [t('instalments'), t('instalments-value', { count: tenure, amount: formatCurrency(monthlyAmount) })],
      [t('first-date'), firstPaymentDate],
      // Rounding alone may leave a peso or two.
      [t('cost'), apr > 0 || fga > 0 ? formatCurrency(Math.max(0, interestAndGuarantee)) : undefined],
      [t('total'), formatCurrency(totalCost)],
    ],
    rates: [
      [t('rate'), rateText(apr)],
      [t('guarantee'), rateText(fga)],
    ],
  }
}
