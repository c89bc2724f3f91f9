import { useAppSelector } from '@kuvo/shared-feature-lending'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { snackbar } from '@kuvo/ui-kit'
import { use, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { RepaymentSkeleton } from '../entry/RepaymentSkeleton'
import { isBeingDebited } from '../isBeingDebited'
import { useRepayment } from './RepaymentContext'
import { useBeginAnew } from './useBeginAnew'

/** What was chosen isn't owed any more: leads back to the choice, and says why. */
export function useChooseAnew() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.debt-changed' })
  const { amountType } = useRepayment()
  const beginAnew = useBeginAnew()
  const isDebited = useAppSelector(({ lending }) => isBeingDebited(lending.financialStatus.automaticPayment))
  const { hideModal } = use(ModalContext)
  return () => {
    // A question about the earlier choice would stay over the new one.
    hideModal()
    // Whoever comes by a link has chosen nothing yet; of their bank's debit they read at the beginning.
    if (amountType && !isDebited) snackbar({ description: t('message'), position: 'top' })
    beginAnew()
  }
}

/** Stands for a step without an amount to pay. */
export function ChooseAnew() {
  const chooseAnew = useEffectEvent(useChooseAnew())
  useEffect(() => chooseAnew(), [])
  return <RepaymentSkeleton />
}
