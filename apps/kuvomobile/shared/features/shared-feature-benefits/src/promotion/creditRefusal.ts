import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'

const REFUSED = 'refused-credit-application'

/** For a month, as long as such notes are kept, nobody promises instalments to whoever has read a no. */
export const creditRefusal = {
  note: () => keepOpen(REFUSED, 'refused', undefined),
  forget: () => settleOpen(REFUSED),
}

export const useWasRefused = () => useOpenIntentions(REFUSED).length > 0
