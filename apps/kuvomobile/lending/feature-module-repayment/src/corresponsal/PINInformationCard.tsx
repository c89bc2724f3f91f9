import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import type { SavedPIN } from '../data/savedPIN'
import { exactly } from '../exactly'
import {
  ColumnContainer,
  DataLabel,
  DataText,
  DateText,
  InformationCardContainer,
  RowContainer,
} from './InformationCard'

type PINInformationCardProps = Pick<
  SavedPIN,
  'businessAgreementCode' | 'paymentIntentionIdentifier' | 'amount' | 'expirationDate'
>

/** The codes are shown exactly as the shop has to type them. */
export function PINInformationCard({
  businessAgreementCode,
  paymentIntentionIdentifier,
  amount,
  expirationDate,
}: PINInformationCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.corresponsal-PIN.PIN-information' })
  return (
    <InformationCardContainer>
      <RowContainer>
        <ColumnContainer>
          <DataLabel>{t('payment-intention-identifier-label')}</DataLabel>
          <DataText>{paymentIntentionIdentifier}</DataText>
        </ColumnContainer>
        <ColumnContainer>
          <DataLabel>{t('business-agreement-code-label')}</DataLabel>
          <DataText>{businessAgreementCode}</DataText>
        </ColumnContainer>
      </RowContainer>
      <RowContainer>
        <ColumnContainer>
          <DataLabel>{t('amount-label')}</DataLabel>
          <DataText>{exactly(amount)}</DataText>
        </ColumnContainer>
      </RowContainer>
      <DateText>
        {t('expiration-date-label', {
          expirationDate: unbroken(getFormattedDate(expirationDate, DateFormats.LARGE_DATE_WITH_TIME)),
        })}
      </DateText>
    </InformationCardContainer>
  )
}

/** "2:04 a. m." stays on one line. */
const unbroken = (date: string) => date.replace(/ ([ap]\.) m\./, '\u00a0$1\u00a0m.')
