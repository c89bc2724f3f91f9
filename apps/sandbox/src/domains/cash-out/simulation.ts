import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { badInput } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { ledgerState, ownAccountOrPocket, taxFor } from '../deposits/ledger.ts'
import { balanceOf, toCents } from '../deposits/movements.ts'

/** What a transfer would cost, and whether it would be let out. Nothing moves. */
export function simulate({ accountId, amount }: { accountId: string; amount: number }, context: Context) {
  if (!(amount > 0) || toCents(amount) !== amount) throw badInput('This is not an amount of money')
  const account = ownAccountOrPocket({ accountId }, context)
  const { tax, taxFree } = taxFor(context, 'INTERNAL_TRANSFER_OUT', amount)
  const { available } = balanceOf(context.stateOf(ledgerState, context.person).movements, account.accountId)
  const message = refusalOf(context.person, amount, toCents(amount + tax) > available)
  return {
    eventId: randomUUID(),
    gmf: [{ amount: String(tax), exemptedAmount: String(taxFree) }],
    isAllowed: !message,
    message,
    timestamp: new Date().toISOString(),
  }
}

function refusalOf({ savingsStatus, transferLimit }: Person, amount: number, isTooMuch: boolean) {
  if (savingsStatus !== 'ACTIVE') return 'Ahora no puede salir plata de tu cuenta.'
  if (amount > transferLimit) return `Puedes enviar hasta ${money(transferLimit).formatted.full} de una vez.`
  return isTooMuch ? 'No te alcanza con lo que tienes disponible.' : null
}
