import { getOpenIntentions, useIdempotencyKey } from '@kuvo/data-access-graphql'
import { useOpenHere } from './useOpenHere'

const ARRIVAL = 'repayment/arrival'

/** Money that has arrived, and that the debt doesn't show yet. */
export interface Arrival {
  amount: number
  /** When its payment began. */
  since: number
}

export const useArrivals = () => useOpenHere<Arrival>(ARRIVAL)

/** The books may follow a payment only hours later. Until then nobody is asked for the same money without a word. */
export function useKeepArrival() {
  const { send, settle } = useIdempotencyKey<Arrival & { id: string }, Arrival>(ARRIVAL, {
    endsLater: true,
    remember: ({ amount, since }) => ({ amount, since }),
  })
  return {
    /** Nothing goes out for it: what has to be followed through restarts and logouts is kept in one place. */
    keepArrival: (id: string, arrival: Arrival) =>
      send({ id, ...arrival }, async () => ({ reference: id }), { isAnother: true }),
    /** Answers whether it was still waited for. */
    async endArrival(id: string) {
      const arrival = (await getOpenIntentions()).find(
        ({ purpose, reference }) => purpose === ARRIVAL && reference === id,
      )
      return Boolean(arrival && (await settle(arrival)))
    },
  }
}
