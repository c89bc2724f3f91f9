import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'

export const ARRIVAL = 'repayment/arrival'

/** Money that has arrived, and that the debt doesn't show yet. */
export interface Arrival {
  amount: number
  /** When its payment began. */
  since: number
}

export const useArrivals = () => useOpenIntentions<Arrival>(ARRIVAL)

/** The books may follow a payment only hours later. Until then nobody is asked for the same money without a word. */
export const keepArrival = (id: string, arrival: Arrival) => keepOpen(ARRIVAL, id, arrival)

/** Answers whether it was still waited for. */
export const endArrival = async (id: string) => (await settleOpen(ARRIVAL, id)).length > 0
