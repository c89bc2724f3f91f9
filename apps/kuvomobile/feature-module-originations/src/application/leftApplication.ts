import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'

const UNDER_WAY = 'credit-application'
const REFUSED = 'refused-credit-application'

/** One after the other: a first answer may end what is only just being noted. */
let latest: Promise<unknown> = Promise.resolve()
const inTurn = (write: () => Promise<unknown>) => {
  // What can't be noted costs a banner, and no application.
  latest = latest.then(write).catch(() => {})
  return latest
}

/** The phone remembers for its person that one is under way, and nothing else of it: no question tells the home. */
export const leftApplication = {
  keep: () =>
    inTurn(async () => {
      await settleOpen(REFUSED)
      await keepOpen(UNDER_WAY, 'under-way', undefined)
    }),
  forget: () => inTurn(() => settleOpen(UNDER_WAY)),
  /** They have read a no. For a month, as long as such notes are kept, nobody invites them to the next one. */
  noteRefusal: () => inTurn(() => keepOpen(REFUSED, 'refused', undefined)),
}

export const useHasLeftApplication = () => useOpenIntentions(UNDER_WAY).length > 0
export const useWasRefused = () => useOpenIntentions(REFUSED).length > 0
