/*
 * Fills `AloneCard` with the offer of a larger credit: title, amount and a line of text, with the
 * expiry in the foot. The caller decides what a press does and may replace the general
 * description.
 */
import { FootItem } from '@kuvo/feature-module-benefits'
import { Amount } from '@kuvo/ui-components'
import { SceneHouse } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { AloneCard } from './AloneCard'

interface LargerCreditCardProps {
  amount: number
  expirationDate?: string
  /** What is special about it. */
  description?: string
  onPress: () => void
}

/** The offer of a larger credit with a page of the row to itself. */
export function LargerCreditCard({ amount, expirationDate, description, onPress }: LargerCreditCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-eligibility.alone' })
  // Drops a year that ends the text after a space, as '17 ene 2999' becomes '17 ene'; a date in
  // any other form stays whole. When the result is empty, the foot leaves out its timer.
  const date = getFormattedDate(expirationDate, DateFormats.COMPACT_LARGE_DATE).replace(/ \d{4}$/, '')
  const foot = (
    <>
      <Text.Title variant="group">{t('label')}</Text.Title>
      {date ? <FootItem icon="timer-fast">{t('until', { date })}</FootItem> : null}
    </>
  )
  return (
    <AloneCard picture={SceneHouse} foot={foot} onPress={onPress}>
      <Text.Title variant="subsection">{t('title')}</Text.Title>
      <Amount value={amount} size="medium" />
      <Text.Body>{description ?? t('description')}</Text.Body>
    </AloneCard>
  )
}
