import { ampli } from '@kuvo/data-access-analytics'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { ACTIVE_LOAN_STATES, CupoState, ZUVERI_EVALUATION_TYPE } from '@kuvo/shared-state'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SectionTitle } from '../widgets/SectionTitle'
import { figuresOf, LendingModalContext, ModalType } from './LendingModalContext'
import { LoanCard } from './LoanCard'

/** Whoever has no credit line yet pays back the purchase with which they earn one. */
export function FirstPurchase({ hideTitle = false }: { hideTitle?: boolean }) {
  const { t } = useTranslation('feature-module-lending')
  const { kuvoCupo, loans, financialStatus } = useAppSelector(({ lending }) => lending)
  const loan = loans?.find(
    ({ evaluationType, state }) => evaluationType !== ZUVERI_EVALUATION_TYPE && ACTIVE_LOAN_STATES.includes(state),
  )
  if (!loan || kuvoCupo.state.value !== CupoState.NOT_ASSIGNED) return null
  return (
    <View>
      {!hideTitle && <SectionTitle>{t('balance-screen.labels.first-purchase')}</SectionTitle>}
      <LendingModalContext value={figuresOf(loan, ModalType.CUPO)}>
        <LoanCard
          loan={loan}
          label={t('loan-card.left')}
          paymentStatus={financialStatus.paymentStatus}
          onOpenInfo={() => ampli.viewFirstPurchaseModal()}
        />
      </LendingModalContext>
    </View>
  )
}
