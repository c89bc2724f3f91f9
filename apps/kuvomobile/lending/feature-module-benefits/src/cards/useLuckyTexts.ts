import { formatCurrency } from '@kuvo/currency-util-format'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useLuckyTransactionFactory } from '../aggregation/factories'
import { useCard } from './BenefitContext'
import { useCardTexts } from './useCardTexts'

/** The words of a lucky purchase: for its discount, or for the credit line that comes with it. */
export function useLuckyTexts(state: 'eligible' | 'accomplished' | 'redeemed') {
  const card = useCard()
  const text = useCardTexts(
    card,
    `lucky-transaction.${useLuckyTransactionFactory(card).getLuckyTransactionVariant()}.cards.${state}`,
  )
  const { dynamicDiscount, redeemedDiscountValue, winningTransactionInterval, benefitExpiresAt, allyData } = card
  const date = getFormattedDate(benefitExpiresAt, DateFormats.COMPACT_LARGE_DATE)
  const amount = redeemedDiscountValue || dynamicDiscount?.value || 0
  const rate = `${dynamicDiscount?.calculationPercentage ?? 0}%`
  const contexts: Record<string, string | false | undefined> = {
    title: state === 'accomplished' && !amount && 'unknown',
    description: !winningTransactionInterval && 'any',
    'bottom-message': state === 'eligible' ? allyData && 'ally' : !date && 'undated',
  }
  return (key: string) =>
    text(key, {
      date,
      dynamicDiscount: state === 'eligible' ? rate : formatCurrency(amount),
      context: contexts[key] || undefined,
    })
}
