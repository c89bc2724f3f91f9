import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { v4 } from 'uuid'
import { isOutcomeUnknown } from './isOutcomeUnknown'
import { areCurrent, getOpenIntentions, storeOpenIntentions } from './openIntentions'

/** Nothing was sent, since nobody knows yet what became of an earlier, different request. */
export class EarlierRequestOpenError<Earlier = unknown> extends Error {
  override name = 'EarlierRequestOpenError'

  constructor(
    readonly earlier: Earlier,
    readonly key: string,
  ) {
    super('The outcome of an earlier request is unknown')
  }
}

interface Options<Input, Earlier> {
  /**
   * For what the answer only begins, such as a payment that a bank has yet to confirm: the same input keeps its key
   * after an answer too, until `settle` says how it ended.
   */
  endsLater?: boolean
  /**
   * What an `EarlierRequestOpenError` tells of the input. The phone stores it in plain text, so it has nothing personal.
   * Of the rest there is only a digest.
   */
  remember?: (input: Input) => Earlier
}

/**
 * For whatever moves money or creates something: what a person wants once happens once.
 *
 *     const { send } = useIdempotencyKey<AdvanceInput>('cash-advance')
 *     mutationFn: (input) => send(input, (idempotencyKey) => request(gqlClient, CREATE, { …, idempotencyKey }))
 *
 * The same input is sent with the same key until its outcome is known: after a lost answer, on a later visit of the
 * screen, after a restart of the app. Then, or with another input, a new key begins. Another input while an outcome is
 * unknown (`isOutcomeUnknown`) throws an `EarlierRequestOpenError`: send the earlier one again where that does no harm
 * (its `earlier` has what `remember` kept), or find out otherwise and call `settle`.
 *
 * `purpose` names what is done; things that may happen side by side have a purpose each: `benefit/${id}`.
 */
export function useIdempotencyKey<Input, Earlier = undefined>(
  purpose: string,
  { endsLater = false, remember }: Options<Input, Earlier> = {},
) {
  async function send<Answer>(input: Input, ask: (idempotencyKey: string) => Promise<Answer>) {
    const intentions = await getOpenIntentions()
    const open = intentions[purpose]
    const isSame = open && open.digest === digestOf(input, open.key)
    if (open && !isSame && !open.isAnswered) throw new EarlierRequestOpenError(open.earlier, open.key)

    const intention = isSame ? open : begin(input, remember?.(input))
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
   * an answer must be named by its input or by the error that told of it, so that nobody ends it by mistake.
   */
  async function settle(unanswered?: Input | EarlierRequestOpenError) {
    const intentions = await getOpenIntentions()
    const open = intentions[purpose]
    if (!open) return
    const isNamed =
      unanswered instanceof EarlierRequestOpenError
        ? unanswered.key === open.key
        : digestOf(unanswered, open.key) === open.digest
    if (!open.isAnswered && !isNamed) return
    delete intentions[purpose]
    await storeOpenIntentions(intentions)
  }

  return { send, settle }
}

/** The same for whoever learns only at the press what it is about. */
export const idempotencyKeyFor = useIdempotencyKey

function begin(input: unknown, earlier: unknown) {
  const key = v4()
  return { key, digest: digestOf(input, key), earlier, since: Date.now(), isAnswered: false }
}

/** The key makes each one different: nobody can look an input up in a list. */
const digestOf = (input: unknown, key: string) => bytesToHex(sha256(utf8ToBytes(key + JSON.stringify(input))))
