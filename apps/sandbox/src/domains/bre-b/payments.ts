import { notFound, refusal } from '../../core/errors.ts'
import { stateOf } from '../../core/state.ts'
import { move } from '../deposits/ledger.ts'
import { keyOwner } from './keys.ts'

/** Money from another bank. What the key takes may still be refused by its account: the movement's status tells. */
export function payToKey(value: string, { amount, title = 'Camila Torres' }: { amount: number; title?: string }) {
  const { person, key } = keyOwner(value, stateOf) ?? {}
  if (!person || !key) throw notFound('The key belongs to nobody')
  if (key.status === 'BLOCKED') throw refusal('KEY_BLOCKED', 'The key takes no money')
  return move({ person, stateOf }, { type: 'BRE_B_PAYMENT_IN', amount, title })
}
