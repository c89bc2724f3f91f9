import { keepOpen, settleOpen, useOpenIntentions } from '@kuvo/data-access-graphql'

const PURPOSE = 'credit-application'

/** The phone remembers for its person that one is under way, and nothing else of it: no question tells the home. */
export const leftApplication = {
  keep: () => keepOpen(PURPOSE, 'under-way', undefined),
  forget: () => settleOpen(PURPOSE),
}

export const useHasLeftApplication = () => useOpenIntentions(PURPOSE).length > 0
