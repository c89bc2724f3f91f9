import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use } from 'react'
import { checkDateExpiration } from '../data/lastPayment'
import { getPaymentUnderWay } from '../data/openPayments'
import { AlreadyPaidWarningModal } from '../method/AlreadyPaidWarningModal'
import { useRepayment } from './RepaymentContext'

/**
 * Whoever has another payment under way hears of it before they go on, once on their way. `goOnKnowing` is for what may
 * have changed until they have read it.
 */
export function useWarnOfPayment() {
  const { knownPayment, setKnownPayment } = useRepayment()
  const { showModal } = use(ModalContext)
  return async (goOn: () => void, goOnKnowing = goOn) => {
    const payment = await getPaymentUnderWay()
    const isNews = payment
      ? payment.since !== knownPayment
      : knownPayment === undefined && (await checkDateExpiration())
    if (!isNews) return goOn()
    const press = () => {
      setKnownPayment(payment?.since ?? 0)
      goOnKnowing()
    }
    showModal({ content: <AlreadyPaidWarningModal payment={payment} onPress={press} /> })
  }
}
