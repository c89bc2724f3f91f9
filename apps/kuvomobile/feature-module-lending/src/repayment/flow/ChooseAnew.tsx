import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { snackbar } from '@kuvo/ui-kit'
import { use, useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { RepaymentSkeleton } from '../entry/RepaymentSkeleton'
import { useRepayment } from './RepaymentContext'
import { useBeginAnew } from './useBeginAnew'

/** What was chosen isn't owed any more: leads back to the choice, and says why. */
export function useChooseAnew() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.debt-changed' })
  const { amountType } = useRepayment()
  const beginAnew = useBeginAnew()
  const { hideModal } = use(ModalContext)
  return () => {
    // A question about the earlier choice would stay over the new one.
    hideModal()
    // Whoever comes by a link has chosen nothing yet.
    if (amountType) snackbar({ description: t('message'), position: 'top' })
    beginAnew()
  }
}

/** Stands for a step without an amount to pay. */
export function ChooseAnew() {
  const chooseAnew = useEffectEvent(useChooseAnew())
  useEffect(() => chooseAnew(), [])
  return <RepaymentSkeleton />
}
