import { type RootState, useAppSelector, useCreditLoad } from '@kuvo/shared-feature-lending'
import type { FinancialStatus } from '@kuvo/shared-state'
import { useStore } from 'react-redux'
import { amountOf } from '../amount/amounts'
import { PaymentType } from '../constants'
import { type BnplTransaction, useBnplTransaction } from '../data/purchase'
import { isBeingDebited } from '../isBeingDebited'
import { useRepayment } from './RepaymentContext'

/** Whether what was chosen on this visit is owed today: of the credit line, or of one purchase. */
export function useStillOwed() {
  const { amount, amountType, owedAtChoice, isDebitKnown, bnplTransaction: purchase } = useRepayment()
  const { financialStatus } = useAppSelector(({ lending }) => lending)
  const { transaction, refetch } = useBnplTransaction(purchase?.id)
  const { reload } = useCreditLoad()
  const store = useStore<RootState>()

  /** Nobody has paid since, and an amount that was offered is still today's. */
  const isOwed = (total: number, offered = amount) =>
    amount > 0 && amountType !== undefined && total >= owedAtChoice && offered === amount

  // Whoever pays while their bank begins to collect pays twice.
  const isOwedByLine = (status: FinancialStatus) =>
    isOwed(status.fullPayment, amountType && amountOf(amountType, status)) &&
    (isDebitKnown || !isBeingDebited(status.automaticPayment))

  function isOwedByPurchase(record: BnplTransaction | null | undefined) {
    const debt = record?.totalDebtToDateValue ?? 0
    return isOwed(debt, amountType === PaymentType.TOTAL ? debt : undefined)
  }

  return {
    /** As far as the debt is known. */
    isStillOwed: purchase ? transaction === undefined || isOwedByPurchase(transaction) : isOwedByLine(financialStatus),

    /** Asks the server, and fails when it doesn't say. */
    async askWhetherOwed() {
      if (purchase) return isOwedByPurchase((await refetch({ throwOnError: true })).data)
      const known = store.getState().lending.financialStatus
      await reload()
      const latest = store.getState().lending.financialStatus
      if (latest === known) throw new Error('Nobody knows what is owed today')
      return isOwedByLine(latest)
    },
  }
}
