import { failureOf, getOpenIntentions } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { CreatePSETransactionInput } from '@kuvo/shared-bff-util-documents'
import { FeatureModuleLendingRoutes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useMutation } from '@tanstack/react-query'
import { isPayment } from '../data/openPayments'
import { useTransaction } from '../data/transactions'
import { usePaymentOutcome } from '../data/usePaymentOutcome'
import { useChooseAnew } from './ChooseAnew'
import { useRepayment } from './RepaymentContext'
import { useFollowPayment } from './useFollowPayment'
import { useStillOwed } from './useStillOwed'
import { useWarnOfPayment } from './useWarnOfPayment'

type Way =
  { method: 'PSE'; input: Omit<CreatePSETransactionInput, 'amount' | 'loanId'> } | { method: 'NEQUI' | 'CORRESPONSAL' }

/**
 * The only way to a payment of what was chosen, whichever screen asks for it: first it is made sure that the money is
 * still owed, and that nobody pays beside another payment without knowing.
 */
export function usePay() {
  const { amount, bnplTransaction } = useRepayment()
  const { createPSETransaction, createNequiTransaction, createCorresponsalTransaction } = useTransaction()
  const { askWhetherOwed } = useStillOwed()
  const tellOutcome = usePaymentOutcome()
  const warnOfPayment = useWarnOfPayment()
  const chooseAnew = useChooseAnew()
  const followPayment = useFollowPayment()
  const isInSight = useIsInSight()
  const navigation = useKuvoNavigation()

  function showFailure(isRefused: boolean) {
    if (isInSight()) navigation.navigate(FeatureModuleLendingRoutes.REPAY_UNEXPECTED_ERROR, { isRefused })
  }

  const payment = useMutation({
    mutationFn(way: Way) {
      const order = { amount, ...(bnplTransaction && { loanId: bnplTransaction.id }) }
      if (way.method === 'PSE') return createPSETransaction({ ...way.input, ...order })
      return way.method === 'NEQUI' ? createNequiTransaction(order) : createCorresponsalTransaction(order)
    },
    onSuccess: (created) => {
      if (isInSight()) followPayment(created)
    },
    onError: (error) => showFailure(failureOf(error) === 'refused'),
  })

  const check = useMutation({
    async mutationFn(_: Way) {
      // A shop may have taken the money a moment ago.
      const open = (await getOpenIntentions()).filter(isPayment)
      await Promise.all(open.map((payment) => tellOutcome(payment).catch(AppSessionMonitor.captureException)))
      return askWhetherOwed()
    },
    onSuccess: (isOwed, way) => {
      if (!isInSight()) return
      if (!isOwed) return chooseAnew()
      // The money may arrive while somebody reads the warning.
      const goOnKnowing = () => pay(way)
      return warnOfPayment(() => payment.mutate(way), goOnKnowing)
    },
    // Nobody has refused anything: the debt can't be read.
    onError: () => showFailure(false),
  })

  function pay(way: Way) {
    check.mutate(way)
  }
  return { pay, isPaying: check.isPending || payment.isPending }
}
