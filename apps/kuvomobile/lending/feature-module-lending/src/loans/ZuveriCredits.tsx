import { useActiveZuveriLoans, useAppSelector } from '@kuvo/shared-feature-lending'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SectionTitle } from '../widgets/SectionTitle'
import { figuresOf, LendingModalContext, ModalType } from './LendingModalContext'
import { ZuveriCard } from './ZuveriCard'

/** The client's larger credit, if there is one. */
export function ZuveriCredits({ hideTitle = false }: { hideTitle?: boolean }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-screen' })
  const { financialStatus, isMultiProductCandidate } = useAppSelector(({ lending }) => lending)
  const [loan] = useActiveZuveriLoans().loans
  if (!loan) return null
  return (
    <View>
      {!hideTitle && <SectionTitle>{t('labels.credit')}</SectionTitle>}
      <LendingModalContext value={figuresOf(loan, ModalType.ZUVERI)}>
        <ZuveriCard
          {...loan}
          paymentStatus={financialStatus.paymentStatus}
          isMultiProductCandidate={isMultiProductCandidate}
        />
      </LendingModalContext>
    </View>
  )
}
