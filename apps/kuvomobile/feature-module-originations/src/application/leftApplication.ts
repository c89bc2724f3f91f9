import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'
import { creditRefusal } from '@kuvo/shared-feature-benefits'

const PURPOSE = 'credit-application'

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
      await creditRefusal.forget()
      await keepOpen(PURPOSE, 'under-way', undefined)
    }),
  forget: () => inTurn(() => settleOpen(PURPOSE)),
  noteRefusal: () => inTurn(creditRefusal.note),
}

export const useHasLeftApplication = () => useOpenIntentions(PURPOSE).length > 0
