import { v4 } from 'uuid'
import { isOutcomeUnknown } from './isOutcomeUnknown'
import { areCurrent, getOpenIntentions, storeOpenIntentions } from './openIntentions'

/** Nothing was sent, since nobody knows yet what became of an earlier, different request. */
export class EarlierRequestOpenError<Input = unknown> extends Error {
  override name = 'EarlierRequestOpenError'

  constructor(readonly earlier: Input) {
    super('The outcome of an earlier request is unknown')
  }
}

interface Options {
  /**
   * For what the answer only begins, such as a payment that a bank has yet to confirm: the same input keeps its key
   * after an answer too, until `settle` says how it ended.
   */
  endsLater?: boolean
}

/**
 * For whatever moves money or creates something: what a person wants once happens once.
 *
 *     const { send } = useIdempotencyKey<AdvanceInput>('cash-advance')
 *     mutationFn: (input) => send(input, (idempotencyKey) => request(gqlClient, CREATE, { …, idempotencyKey }))
 *
 * The same input is sent with the same key until its outcome is known: after a lost answer, on a later visit of the
 * screen, after a restart of the app. Then, or with another input, a new key begins. Another input while an outcome is
 * unknown (`isOutcomeUnknown`) throws an `EarlierRequestOpenError`: send its `earlier` input again where that does no
 * harm, or find out otherwise and call `settle`.
 *
 * `purpose` names what is done; things that may happen side by side have a purpose each: `benefit/${id}`.
 */
export function useIdempotencyKey<Input>(purpose: string, { endsLater = false }: Options = {}) {
  async function send<Answer>(input: Input, ask: (idempotencyKey: string) => Promise<Answer>) {
    const intentions = await getOpenIntentions()
    const open = intentions[purpose]
    const isSame = open && areEqual(open.input, input)
    if (open && !isSame && !open.isAnswered) throw new EarlierRequestOpenError(open.input as Input)

    const intention = isSame ? open : { key: v4(), input, since: Date.now(), isAnswered: false }
    intentions[purpose] = intention
    await storeOpenIntentions(intentions)
    if (!(await areCurrent(intentions))) throw new Error('The session is over')

    const end = () => {
      // Another intention may have begun meanwhile.
      if (intentions[purpose] === intention) delete intentions[purpose]
    }
    try {
      const answer = await ask(intention.key)
      if (endsLater) intention.isAnswered = true
      else end()
      return answer
    } catch (error) {
      if (!isOutcomeUnknown(error)) end()
      throw error
    } finally {
      await storeOpenIntentions(intentions)
    }
  }

  /**
   * Says that the answered request has ended: the next one is a new one, even with the same input. A request without
   * an answer must be named by its input, so that nobody ends it by mistake.
   */
  async function settle(unanswered?: Input) {
    const intentions = await getOpenIntentions()
    const open = intentions[purpose]
    if (!open?.isAnswered && !areEqual(open?.input, unanswered)) return
    delete intentions[purpose]
    await storeOpenIntentions(intentions)
  }

  return { send, settle }
}

const areEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)
