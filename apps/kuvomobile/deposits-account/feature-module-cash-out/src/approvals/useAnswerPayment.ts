import { currentTime, failureOf, isNotFound, useApolloClient } from '@kuvo/data-access-graphql'
import { PseTransactionActionType as Action, TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { inHand, isOver, transactionDetailAdapter, useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { FeatureModuleCashFlowCashOutRoutes as Routes, useIsInSight, useKuvoNavigation } from '@kuvo/util-navigation'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { Adapters } from '../data-access/adapters'
import { useCashOutContext, useCashOutForm } from '../flow/CashOutProvider'
import { capture } from '../sessionMonitor'
import { useAuthorizePseTransaction } from './payments'
import { endApproval, findApproval, keepApproval } from './useApprovalOutcome'

/** By then an answer that was taken has left a movement, also when the app never heard of it. */
const PATIENCE_MS = timeToMilliseconds(2, TIME_UNIT.minute)

/** The payment still waits: the server has said that it took no answer. */
class StillWaitingError extends Error {
  override name = 'StillWaitingError'

  constructor(readonly reason: 'refused' | 'not-sent') {
    super('The payment still waits for an answer')
  }
}

/** Says yes or no to a seller's payment, and leads to what became of it. */
export function useAnswerPayment(action: Action) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.pse-payment-confirmation' })
  const { account, transactionId = '', setCancelledTransaction } = useCashOutContext()
  const { getValues } = useCashOutForm()
  const authorize = useAuthorizePseTransaction()
  const gqlClient = useApolloClient()
  const refresh = useRefreshSavings()
  const navigation = useKuvoNavigation()
  const isInSight = useIsInSight()
  const isNo = action === Action.Cancel

  const hasNoMovement = () =>
    transactionDetailAdapter(gqlClient, transactionId, account.accountId).then(() => false, isNotFound)

  /** Whether the payment ended as the person wanted. An answer that got lost or was refused may have been given before. */
  async function give() {
    // Without room on the phone it is answered all the same.
    const keep = () => keepApproval(transactionId, isNo).catch(() => {})
    const earlier = await findApproval(transactionId)
    // The app may be closed before anybody hears how it ended.
    if (earlier?.note?.isNo !== isNo) await keep()
    let reason: StillWaitingError['reason'] | undefined
    try {
      const input = { action, transactionId, ...(!isNo && { isRecurrentMerchant: getValues('isRecurrentMerchant') }) }
      if ((await authorize.mutateAsync({ input })).authorizePseTransaction.success) return isNo
      reason = 'not-sent'
    } catch (error) {
      capture('PSE_PAYMENT_CONFIRMATION', error)
      if (failureOf(error) === 'refused') reason = 'refused'
      // What a lost answer has done takes its time to show, from now on.
      else await keep()
    }
    const { summary } = await Adapters.getPseTransactionDetail({ gqlClient, input: { transactionId } })
    const isRejected = summary.status === TransactionNodeStatus.Rejected
    // Nobody has answered one that ran out: it has no movement to show.
    if (reason === 'refused' && isRejected && (await hasNoMovement())) throw new StillWaitingError(reason)
    if (isOver(summary.status)) return isNo && isRejected
    if (reason && summary.status === TransactionNodeStatus.Pending) {
      // Where nothing came of the earlier answer either, the payment is over.
      const isTooLate = reason === 'refused' && earlier && currentTime() - earlier.since > PATIENCE_MS
      if (!earlier || (isTooLate && (await hasNoMovement()))) throw new StillWaitingError(reason)
    }
    // A lost answer may still be on its way there or be why this one was refused, and a new status its effect.
    throw new Error('Nobody knows yet whether the answer was taken')
  }

  const { mutate, isPending, error } = useMutation({
    mutationFn: async () => {
      inHand.add(transactionId)
      try {
        return await give()
      } catch (error) {
        inHand.delete(transactionId)
        // Whoever reads that nothing has come of it has nothing to wait for.
        if (error instanceof StillWaitingError && isInSight()) await endApproval(transactionId)
        throw error
      }
    },
    onSuccess(isCancelled) {
      // It stays open until its end has been seen: an approved payment may take its time.
      if (!isInSight()) return void inHand.delete(transactionId)
      setCancelledTransaction(isCancelled)
      if (isNo) navigation.goBack()
      navigation.navigate(Routes.CASH_OUT_STATUS)
    },
    onSettled: refresh,
  })
  return {
    answer: () => mutate(),
    isPending,
    /** What has to be said instead of "done". */
    failure: error ? t(`failures.${error instanceof StillWaitingError ? error.reason : 'unknown'}`) : undefined,
  }
}
