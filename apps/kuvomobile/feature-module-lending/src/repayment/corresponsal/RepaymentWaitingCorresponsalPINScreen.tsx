/*
 * Polls the status of a new PIN by its reference and replaces itself with the screen that fits the
 * answer: the PIN, the payment's result or an error. Each new answer passes through follow, while
 * the count of requests sets the limit on waiting. Leaving by replace keeps the loader out of the
 * way back.
 */
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { TransactionStatusValues } from '../constants'
import { type CorresponsalPinStatus, useTransaction } from '../data/transactions'
import { useCorresponsalPINStatusPolling } from '../data/useCorresponsalPINStatusPolling'
import { useSavedCorresponsalPIN } from '../entry/useSavedCorresponsalPIN'
import { RepaymentTransactionLoader } from '../waiting/RepaymentTransactionLoader'

const Routes = FeatureModuleLendingRoutes
/** One each second. */
const MOST_REQUESTS = 30

/** Waits until the shops know the PIN. */
export function RepaymentWaitingCorresponsalPINScreen() {
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const navigation = useKuvoNavigation()
  const { data, requests, stopPolling } = useCorresponsalPINStatusPolling({ reference })
  const { savePIN } = useSavedCorresponsalPIN()
  const { end } = useTransaction()
  useBackHandlerRemover()

  const giveUp = useEffectEvent(() => {
    stopPolling()
    navigation.replace(Routes.REPAY_CORRESPONSAL_PIN_ERROR)
  })

  const follow = useEffectEvent(async (pin: CorresponsalPinStatus) => {
    if (pin.status === TransactionStatusValues.ERROR) {
      // Ended before leaving, so that the next attempt isn't taken for this same payment.
      await end(reference)
      return giveUp()
    }
    if (pin.status === TransactionStatusValues.APPROVED) {
      return navigation.replace(Routes.REPAY_FEEDBACK, { reference })
    }
    // Without an identifier the PIN isn't ready: polling goes on, and the next answer comes
    // through here again.
    if (!pin.paymentIntentionIdentifier) return
    // Stopped before the save is awaited, so the count can't pass the limit meanwhile and lead to
    // the error screen.
    stopPolling()
    const corresponsalPINStatus = { ...pin, reference }
    await savePIN(corresponsalPINStatus)
    navigation.replace(Routes.REPAY_CORRESPONSAL_PIN, { corresponsalPINStatus })
  })

  useEffect(() => {
    if (data) void follow(data)
  }, [data])
  // The 30th request is still waited for; the count of 31 gives up.
  const isTooLong = requests > MOST_REQUESTS
  useEffect(() => {
    if (isTooLong) giveUp()
  }, [isTooLong])

  return <RepaymentTransactionLoader />
}
