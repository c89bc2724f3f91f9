import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { usePayment } from '../payments/data/payments'
import { endArrival } from './arrivals'

/** Once the books have a payment, the debt is read anew, and nothing has to be said of it any more. */
export function useFindInBooks() {
  const { getPayment } = usePayment()
  const { reload } = useCreditLoad()
  return async (id = '') => {
    if ((await getPayment(id)) && (await endArrival(id))) await reload()
  }
}
