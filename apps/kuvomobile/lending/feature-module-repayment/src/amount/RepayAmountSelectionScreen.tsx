import { useAppSelector, useCreditLoad } from '@kuvo/shared-feature-lending'
import { type FinancialStatus, PaymentStatus, UserRole, useAuth } from '@kuvo/shared-state'
import { LoadFailed } from '@kuvo/ui-components'
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { BackToStart } from '../flow/BackToStart'
import { useRepayment } from '../flow/RepaymentContext'
import { isBeingDebited } from '../isBeingDebited'
import {
  RepaymentAmountDelinquency,
  RepaymentAmountDelinquencyCloseDueDate,
  RepaymentAmountDelinquencyFinal,
  RepaymentAmountDelinquencyThreshold,
  RepaymentAmountPending,
  RepaymentAmountPendingFinal,
  RepaymentAmountSoftDelinquency,
  RepaymentAmountUpToDate,
} from './AmountScreen'
import { NothingToChoose } from './NothingToChoose'

const { SOFT_OVERDUE, OVERDUE, OVERDUE_CLOSE_DUE_DATE, OVERDUE_THRESHOLD, UP_TO_DATE, PENDING, DUE_DATE, COMPLETED } =
  PaymentStatus

/** The flow's first choice. Earlier ones are forgotten here, so that nothing of another visit is paid. */
export function RepayAmountSelectionScreen() {
  const { financialStatus } = useAppSelector(({ lending }) => lending)
  const { resetContext } = useRepayment()
  const reset = useEffectEvent(resetContext)
  useEffect(() => reset(), [])

  // Whoever's bank begins to collect while they choose reads so first.
  const isDebited = isBeingDebited(financialStatus.automaticPayment)
  const [wasDebited] = useState(isDebited)
  if (isDebited && !wasDebited) return <BackToStart />

  const AmountScreen = amountScreenOf(financialStatus)
  return AmountScreen ? <AmountScreen /> : <WithoutStatus />
}

/** A link may open this before the credit is known, or for somebody who has bought nothing yet. */
function WithoutStatus() {
  const { loadStatus, reload } = useCreditLoad()
  const isClient = useAuth().role === UserRole.CLIENT_USER
  if (loadStatus === 'pending' || loadStatus === 'failed') return <BackToStart />
  return isClient ? <LoadFailed onRetry={reload} /> : <NothingToChoose />
}

const screens: Record<PaymentStatus, ComponentType> = {
  [SOFT_OVERDUE]: RepaymentAmountSoftDelinquency,
  [OVERDUE]: RepaymentAmountDelinquency,
  [OVERDUE_CLOSE_DUE_DATE]: RepaymentAmountDelinquencyCloseDueDate,
  [OVERDUE_THRESHOLD]: RepaymentAmountDelinquencyThreshold,
  [UP_TO_DATE]: RepaymentAmountUpToDate,
  [PENDING]: RepaymentAmountPending,
  [DUE_DATE]: RepaymentAmountPending,
  [COMPLETED]: NothingToChoose,
}

function amountScreenOf({
  paymentStatus,
  isInFinalInstallment,
}: Pick<FinancialStatus, 'paymentStatus' | 'isInFinalInstallment'>): ComponentType | undefined {
  if (!paymentStatus) return undefined
  if (!isInFinalInstallment || paymentStatus === SOFT_OVERDUE || paymentStatus === OVERDUE) {
    return screens[paymentStatus]
  }
  const isOverdue = paymentStatus === OVERDUE_CLOSE_DUE_DATE || paymentStatus === OVERDUE_THRESHOLD
  return isOverdue ? RepaymentAmountDelinquencyFinal : RepaymentAmountPendingFinal
}
