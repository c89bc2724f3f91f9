import { Facts, useAppSelector } from '@kuvo/shared-feature-lending'
import { DateFormats, getFormattedDate, hasPassed } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { useGetTopUpCreditSummary } from '../data/queries'
import { formatAmount } from '../formats'

/** "5 de febrero"; empty while nobody knows it, or for a day on which nothing more can be paid. */
export function usePaymentDay() {
  const day = useGetTopUpCreditSummary().data?.nextPaymentDate
  return day && !hasPassed(day) ? getFormattedDate(day, DateFormats.DAY_AND_MONTH) : ''
}

/** Where the money comes from, and when it is paid back. */
export function PaidWithCredit() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'components.paid-with-credit' })
  const available = useAppSelector(({ lending }) => lending.kuvoCupo.remainingBalance)
  const date = usePaymentDay()
  const text = date ? t('date', { date }) : t('available', { amount: formatAmount(available) })
  return <Facts facts={[{ icon: 'wallet', title: t('title'), text }]} />
}
