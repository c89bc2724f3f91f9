import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { ledgerState, ownAccountOrPocket, taxFor } from '../deposits/ledger.ts'
import { balanceOf, toCents } from '../deposits/movements.ts'
import { overLimit } from '../deposits-settings/limits.ts'

/** What a transfer would cost, and whether it would be let out. Nothing moves. */
export function simulate({ accountId, amount }: { accountId: string; amount: number }, context: Context) {
  if (!(amount > 0) || toCents(amount) !== amount) throw badInput('This is not an amount of money')
  const account = ownAccountOrPocket({ accountId }, context)
  const { tax, taxFree } = taxFor(context, 'INTERNAL_TRANSFER_OUT', amount)
  const { movements } = context.stateOf(ledgerState, context.person)
  const isTooMuch = toCents(amount + tax) > balanceOf(movements, account.accountId).available
  const isOverLimit = Boolean(overLimit(context, movements, { type: 'INTERNAL_TRANSFER_OUT', amount }))
  const message = refusalOf(context.person, isOverLimit, isTooMuch)
  return {
    eventId: randomUUID(),
    gmf: [{ amount: String(tax), exemptedAmount: String(taxFree) }],
    isAllowed: !message,
    message,
    timestamp: new Date().toISOString(),
  }
}

function refusalOf({ savingsStatus }: Person, isOverLimit: boolean, isTooMuch: boolean) {
  if (savingsStatus !== 'ACTIVE') return 'Ahora no puede salir plata de tu cuenta.'
  if (isOverLimit) return 'Pasa tus topes para enviar. Puedes cambiarlos en los ajustes de tu cuenta.'
  return isTooMuch ? 'No te alcanza con lo que tienes disponible.' : null
}
