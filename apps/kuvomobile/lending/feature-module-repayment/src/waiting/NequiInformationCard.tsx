import { hiddenNequiPhoneNumber } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import {
  ColumnContainer,
  DataLabel,
  DataText,
  DateText,
  InformationCardContainer,
  RowContainer,
} from '../corresponsal/InformationCard'
import { exactly } from '../exactly'

interface NequiInformationCardProps {
  phoneNumber: string
  amount: number
  fullName: string
}

export function NequiInformationCard({ phoneNumber, amount, fullName }: NequiInformationCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.nequi' })
  return (
    <InformationCardContainer>
      <RowContainer>
        <ColumnContainer>
          <DataLabel>{t('phone-number-label')}</DataLabel>
          <DataText>{hiddenNequiPhoneNumber(phoneNumber)}</DataText>
        </ColumnContainer>
        <ColumnContainer>
          <DataLabel>{t('amount-label')}</DataLabel>
          <DataText>{exactly(amount)}</DataText>
        </ColumnContainer>
      </RowContainer>
      <DateText>{fullName}</DateText>
    </InformationCardContainer>
  )
}
