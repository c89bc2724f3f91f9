import { randomUUID } from 'node:crypto'
import type { Context } from '../../core/domain.ts'
import { badInput, refusal } from '../../core/errors.ts'
import { isThere } from '../deposits/answers.ts'
import { ledgerState, move, ownAccount, ownAccountOrPocket } from '../deposits/ledger.ts'
import { balanceOf, type Pocket, statusOf, toCents } from '../deposits/movements.ts'
import { send } from '../deposits-transfers/transfers.ts'
import { categories } from './categories.ts'

const MOST_POCKETS = 5
const LONGEST_NAME = 20

const no = (message: string) => ({ success: false, message })

const ownPockets = ({ person, stateOf }: Context) => stateOf(ledgerState, person).pockets

export const freeSlots = (context: Context) => Math.max(0, MOST_POCKETS - ownPockets(context).length)

export const findPocket = (accountId: string, context: Context) =>
  ownPockets(context).find((pocket) => pocket.accountId === accountId && isThere(pocket))

type Look = { name: string; category: string; icon?: string | null }

function lookOf({ name, category, icon }: Look) {
  const usual = categories.find(({ value }) => value === category)?.icon ?? 'hand-coins'
  return { name: name.trim(), category, icon: icon || usual }
}

/** Why a pocket can't be called so, if it can't. */
function whyNot(name: string, others: Pocket[]) {
  if (!name || name.length > LONGEST_NAME) return `El nombre tiene entre 1 y ${LONGEST_NAME} letras`
  const isTaken = others.some((other) => other.name.toLowerCase() === name.toLowerCase())
  return isTaken ? 'Ya tienes un bolsillo con ese nombre' : undefined
}

type Creation = Look & {
  parentAccountId: string
  initialTransferAmount?: number | null
  sourceAccountNumberInitialTransfer?: string | null
}

/** The first money leaves at once; whether it arrives shows once the pocket is there. */
export function createPocket({ parentAccountId, ...input }: Creation, context: Context) {
  const { person } = context
  const parent = ownAccount(parentAccountId, context)
  const pockets = ownPockets(context)
  const look = lookOf(input)
  const amount = input.initialTransferAmount ?? 0
  if (amount < 0 || toCents(amount) !== amount) throw badInput('This is not an amount of money')
  if (amount > 0 && input.sourceAccountNumberInitialTransfer !== parent.accountNumber) {
    throw badInput('The first money comes from the savings account')
  }
  if (freeSlots(context) === 0) throw refusal('MAX_POCKETS_REACHED', 'There is no room for another pocket')
  const reason = whyNot(look.name, pockets)
  if (reason) return no(reason)

  const numbers = pockets.map(({ accountNumber }) => accountNumber)
  const suffix = Array.from({ length: MOST_POCKETS }, (_, index) => index).find(
    (index) => !numbers.includes(`5${person.phone}${index}`),
  )
  const pocket: Pocket = {
    ...look,
    accountId: randomUUID(),
    accountNumber: `5${person.phone}${suffix}`,
    openedAt: new Date(),
    readyAt: new Date(Date.now() + person.pocketSeconds * 1000),
  }
  pockets.push(pocket)
  if (amount > 0) transfer({ accountId: parentAccountId, amount }, pocket, context)
  return { accountId: pocket.accountId, success: true }
}

/** Between the savings account and a pocket, or between two pockets. */
function transfer({ accountId, amount }: { accountId: string; amount: number }, target: Target, context: Context) {
  return send(context, {
    type: 'SELF_TRANSFER_OUT',
    accountId,
    toAccountId: target.accountId,
    amount,
    title: `A ${nameOf(target.accountId, context)}`,
    titleThere: `Desde ${nameOf(accountId, context)}`,
  })
}

type Target = { accountId: string }

const nameOf = (accountId: string, context: Context) =>
  ownPockets(context).find((pocket) => pocket.accountId === accountId)?.name ?? 'tu cuenta'

type Transfer = { accountId: string; destinationAccountNumber: string; amount: number }

export function createSelfTransfer({ destinationAccountNumber, ...input }: Transfer, context: Context) {
  const target = ownAccountOrPocket({ accountNumber: destinationAccountNumber }, context)
  const { id, status } = transfer(input, target, context)
  if (status === 'REJECTED_BY_INSUFFICIENT_BALANCE') return no('No hay tanta plata ahí')
  return status === 'PENDING'
    ? { success: true, transactionId: id }
    : no('Ahora no se puede mover plata de esta cuenta')
}

export function updatePocket({ accountId, ...input }: Look & Target, context: Context) {
  const pocket = findPocket(accountId, context)
  const look = lookOf(input)
  const others = ownPockets(context).filter((other) => other !== pocket)
  const reason = pocket ? whyNot(look.name, others) : 'Este bolsillo ya no existe'
  if (!pocket || reason) return no(reason ?? '')
  Object.assign(pocket, look)
  return { accountId, success: true }
}

export function deletePocket({ accountId }: Target, context: Context) {
  const { person, stateOf } = context
  const { account, movements, pockets } = stateOf(ledgerState, person)
  const pocket = findPocket(accountId, context)
  if (!pocket) return no('Este bolsillo ya no existe')
  if (movements.some((movement) => movement.accountId === accountId && statusOf(movement) === 'PENDING')) {
    return no('Hay plata en camino. Intenta de nuevo cuando llegue')
  }
  const { total } = balanceOf(movements, accountId)
  if (total > 0) {
    const { status } = move(
      { person, stateOf },
      {
        type: 'SELF_TRANSFER_OUT',
        accountId,
        toAccountId: account.accountId,
        amount: total,
        title: 'A tu cuenta',
        titleThere: `Desde ${pocket.name}`,
      },
    )
    if (status !== 'SUCCEED') return no('Ahora no se puede mover plata de esta cuenta')
  }
  pockets.splice(pockets.indexOf(pocket), 1)
  return { accountId, success: true }
}
