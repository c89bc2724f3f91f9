import { getOpenIntentions, idempotencyKeyFor, settleOpen } from '@kuvo/data-access-graphql'

const purposeOf = (referenceId: string) => `identity-verification/${referenceId}`

/**
 * One request has one verification. The server may hold it although its answer was lost, the person left or the app was
 * closed, so another try looks for it first, and if it has to be created it is sent as the same thing.
 */
export const begunReferences = {
  has: async (referenceId: string) =>
    (await getOpenIntentions()).some(({ purpose }) => purpose === purposeOf(referenceId)),

  /** Whoever creates one beside an answered one has looked for that in vain. */
  create: <Answer>(referenceId: string, ask: (idempotencyKey: string) => Promise<Answer>) =>
    idempotencyKeyFor<string>(purposeOf(referenceId), { endsLater: true }).send(referenceId, ask, { isAnother: true }),

  /** After a rejection another try is another verification. */
  forget: (referenceId: string) => settleOpen(purposeOf(referenceId)),
}
