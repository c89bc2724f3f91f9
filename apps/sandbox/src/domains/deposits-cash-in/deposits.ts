import { dateAndTime } from '../../core/dates.ts'
import type { Context, Person, StateOf } from '../../core/domain.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { allPeople } from '../../core/people.ts'
import { fullName } from '../../core/person.ts'
import { detailAnswer } from '../deposits/answers.ts'
import { decide, move, ownAccount, refusedToArrive } from '../deposits/ledger.ts'
import { type Movement, statusOf } from '../deposits/movements.ts'
import { transferEndOf } from '../deposits-transfers/transfers.ts'
import { pseBanks } from './banks.ts'

interface PseDeposit {
  movement: Movement
  bank: (typeof pseBanks)[number]
  redirectUrl: string
  /** The bank takes one answer. */
  isAnswered: boolean
}

export const cashInState = (_: Person): { deposits: PseDeposit[] } => ({ deposits: [] })

/** What PSE moves at once, in pesos. */
const MOST = 50_000_000
/** How long the bank's page can be paid on. */
const PAGE_SECONDS = 20 * 60

type Input = { accountId: string; amount: number; bankCode: string; redirectUrl: string }

/** The money is on its way from here on, but nobody's until the bank has said yes. */
export function beginDeposit({ accountId, amount, bankCode, redirectUrl }: Input, context: Context) {
  const { person, stateOf } = context
  ownAccount(accountId, context)
  const bank = pseBanks.find(({ pseCode }) => pseCode === bankCode)
  if (!bank) throw refusal('BANK_UNAVAILABLE', 'There is no such bank')
  if (!/^(https?|zurezova):\/\//.test(redirectUrl)) throw badInput('The return address must be a web page')
  if (refusedToArrive(person)) throw refusal('ACCOUNT_CLOSED', 'The account takes no money')
  const isTooMuch = amount > MOST
  const movement = move(context, {
    type: 'PSE_DEPOSIT_IN',
    amount,
    title: bank.name,
    settling: isTooMuch
      ? { seconds: 0, as: 'REJECTED_BY_PSE_DEPOSIT_IN_AMOUNT_LIMIT_EXCEEDED' }
      : { seconds: PAGE_SECONDS, as: 'FAILED' },
  })
  stateOf(cashInState, person).deposits.push({ movement, bank, redirectUrl, isAnswered: isTooMuch })
  return { id: movement.id, isTooMuch }
}

/** Whose deposit it is, for the bank, which knows no more than its id. */
export function findDeposit(id: string, stateOf: StateOf) {
  for (const person of allPeople()) {
    const deposit = stateOf(cashInState, person).deposits.find(({ movement }) => movement.id === id)
    if (deposit) return { person, deposit }
  }
  return undefined
}

/** At the bank: the money leaves it and fares as the person's settings say, or stays there. */
export function answerDeposit(person: Person, deposit: PseDeposit, isApproved: boolean) {
  if (deposit.isAnswered) return
  deposit.isAnswered = true
  // Who has closed the account meanwhile gets the money back.
  const approved = refusedToArrive(person) ? ({ seconds: 0, as: 'REFUNDED' } as const) : transferEndOf(person)
  decide(person, deposit.movement, isApproved ? approved : { seconds: 0, as: 'REJECTED' })
}

/** Nothing for what is no deposit of this person. */
export function depositDetail(transactionId: string, context: Context) {
  const { person, stateOf } = context
  const deposit = stateOf(cashInState, person).deposits.find(({ movement }) => movement.id === transactionId)
  if (!deposit) return undefined
  const { movement, bank } = deposit
  const { title, subtitle, status, statusDetail, date } = detailAnswer(movement, context).summary
  const text = (label: string, value: string) => ({ type: 'TEXT', label, value })
  const when = dateAndTime(movement.createdAt)
  const facts = [text('Valor', money(movement.amount).formatted.full), text('Fecha', `${when.date}, ${when.time}`)]
  const origin = [text('Desde', bank.name), text('Pagó', fullName(person)), text('Referencia', movement.approval)]
  return {
    summary: { transactionId, title, subtitle, status, statusDetail, date, isBusinessRecurrent: false },
    section: [
      { title: 'Tu recarga', items: facts },
      ...(statusOf(movement) === 'SUCCEED' ? [{ title: 'De dónde viene', items: origin }] : []),
    ],
  }
}
