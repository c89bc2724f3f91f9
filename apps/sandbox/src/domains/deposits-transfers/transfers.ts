import type { Context, Person } from '../../core/domain.ts'
import { badInput, notFound, refusal } from '../../core/errors.ts'
import { allPeople } from '../../core/people.ts'
import { fullName } from '../../core/person.ts'
import { resolveKey } from '../bre-b/holders.ts'
import { accountOf, move, type Order, refusedToArrive } from '../deposits/ledger.ts'
import { banks } from './banks.ts'

const DAY = 24 * 60 * 60

/** How money fares that this person moves, by their settings. */
export const transferEndOf = ({ transferStatus, transferSeconds }: Person) =>
  transferStatus === 'PENDING'
    ? ({ seconds: DAY, as: 'SUCCEED' } as const)
    : { seconds: transferSeconds, as: transferStatus }

/**
 * Sends money as the person's settings want it to fare. The movement is known by the request's idempotency key, too;
 * its status tells whether the money has left at all. Pockets move theirs with it as well.
 */
export function send(context: Context, order: Omit<Order, 'settling' | 'idempotencyKey'>, recipient?: Person) {
  const { person, idempotencyKey, stateOf } = context
  const wanted = transferEndOf(person)
  const settling = { ...wanted, as: (recipient && refusedToArrive(recipient)) ?? wanted.as }
  const sent = move({ person, stateOf }, { ...order, idempotencyKey, settling })
  if (recipient && sent.status === 'PENDING' && settling.as === 'SUCCEED') {
    const type = order.type === 'BRE_B_PAYMENT_OUT' ? 'BRE_B_PAYMENT_IN' : 'INTERNAL_TRANSFER_IN'
    move(
      { person: recipient, stateOf },
      { ...order, accountId: undefined, recipient: undefined, type, title: fullName(person), settling },
    )
  }
  return sent
}

type Input<Destination> = { accountId: string; amount: number; description?: string | null } & Destination

const ownPart = ({ accountId, amount, description }: Input<object>) => ({
  accountId,
  amount,
  message: description ?? undefined,
})

export function sendInternally(input: Input<{ destinationAccountNumber: string }>, context: Context) {
  const { person, stateOf } = context
  const recipient = allPeople().find(
    (owner) => accountOf({ person: owner, stateOf })?.accountNumber === input.destinationAccountNumber,
  )
  if (!recipient) throw notFound('There is no such account')
  if (recipient === person) throw badInput('This account is the one that the money comes from')
  const order = { ...ownPart(input), type: 'INTERNAL_TRANSFER_OUT' as const, recipient: input.destinationAccountNumber }
  return send(context, { ...order, title: fullName(recipient) }, recipient)
}

export function sendToKey(input: Input<{ keyValue: string }>, context: Context) {
  const found = resolveKey(input.keyValue, context)
  if (!found) throw notFound('The key belongs to nobody')
  const { person, key, account } = found
  if (key.status === 'BLOCKED') throw refusal('KEY_BLOCKED', 'The key takes no money')
  if (person === context.person) throw badInput('This account is the one that the money comes from')
  const order = { ...ownPart(input), type: 'BRE_B_PAYMENT_OUT' as const, recipient: key.value }
  return send(context, { ...order, title: account.accountHolderName }, person)
}

type BankAccount = { bankCode: string; number: string; holderName: string }

export function sendToBank(input: Input<{ destinationAccount: BankAccount }>, context: Context) {
  const { bankCode, number, holderName } = input.destinationAccount
  if (!banks.some(({ achCode }) => achCode === bankCode)) throw notFound('There is no such bank')
  if (!/^\d{8,15}$/.test(number)) throw badInput('This is not the number of an account')
  return send(context, { ...ownPart(input), type: 'EXTERNAL_TRANSFER_OUT', title: holderName, recipient: number })
}
