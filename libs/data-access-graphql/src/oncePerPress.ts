import { SessionOverError } from './notSent'
import { currentSession } from './openIntentions'

const presses = new WeakMap<object, { key: string; session: object }>()

/**
 * For a press that changes something but moves no money, such as into the cart: it happens once, however often the
 * request is repeated. The next press has another key, also for the same input.
 *
 *     useMutation({ mutationFn: oncePerPress((input: Product, idempotencyKey) => request(gqlClient, ADD, { … })) })
 *
 * Whatever moves money or opens something takes `useIdempotencyKey`, which remembers it beyond the press.
 */
export const oncePerPress =
  <Input, Answer>(ask: (input: Input, idempotencyKey: string) => Promise<Answer>) =>
  /** The query client gives all tries of one press the same context. */
  async (input: Input, context: object = {}) => {
    const press = presses.get(context) ?? { key: crypto.randomUUID(), session: currentSession() }
    presses.set(context, press)
    if (press.session !== currentSession()) throw new SessionOverError()
    return ask(input, press.key)
  }
