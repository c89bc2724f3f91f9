import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { FeatureModuleLendingRoutes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { TransactionStatusValues } from '../constants'
import { type CorresponsalPinStatus, isFinal, useTransaction } from '../data/transactions'
import { useCorresponsalPINStatusPolling } from '../data/useCorresponsalPINStatusPolling'
import { useSavedCorresponsalPIN } from '../entry/useSavedCorresponsalPIN'
import { useRepayment } from '../flow/RepaymentContext'
import { RepaymentTransactionLoader } from '../waiting/RepaymentTransactionLoader'

const Routes = FeatureModuleLendingRoutes
const PATIENCE_MS = 30_000

/** Waits until the shops know the PIN. */
export function RepaymentWaitingCorresponsalPINScreen() {
  const reference = useKuvoRoute<{ reference: string }>().params?.reference ?? ''
  const navigation = useKuvoNavigation()
  const { data, stopPolling } = useCorresponsalPINStatusPolling(
    { reference },
    // The PIN may exist: whoever tries again gets the same one.
    { forMs: PATIENCE_MS, onTooLong: () => navigation.replace(Routes.REPAY_UNEXPECTED_ERROR) },
  )
  const { savePIN } = useSavedCorresponsalPIN()
  const { endPIN } = useTransaction()
  const { bnplTransaction } = useRepayment()
  useBackHandlerRemover()

  const follow = useEffectEvent(async (pin: CorresponsalPinStatus) => {
    if (isFinal(pin.status)) {
      stopPolling()
      const isTaken = pin.status === TransactionStatusValues.APPROVED || (await endPIN(reference))
      if (isTaken) return navigation.replace(Routes.REPAY_FEEDBACK, { reference })
      return navigation.replace(Routes.REPAY_CORRESPONSAL_PIN_ERROR)
    }
    if (!pin.paymentIntentionIdentifier) return
    stopPolling()
    const corresponsalPINStatus = { ...pin, reference, purchase: bnplTransaction }
    // A PIN that pays one purchase isn't offered to whoever wants to pay what is due. Asking for it again brings it back.
    if (!bnplTransaction) await savePIN(corresponsalPINStatus)
    navigation.replace(Routes.REPAY_CORRESPONSAL_PIN, { corresponsalPINStatus })
  })

  useEffect(() => {
    if (data) void follow(data)
  }, [data])

  return <RepaymentTransactionLoader />
}
