/*
 * Makes the text of a till's codes and finds the charge behind a scanned one. Both meet in a map
 * in memory: the text carries the charge's id, and the store and amount that count are those in
 * the map, not the printed ones. The reader gets the stored object itself, so a process set on it
 * is there at the next scan.
 */
import { randomUUID } from 'node:crypto'
import { emvField, openEmv, readEmvFields, sealEmv } from '../../core/emv.ts'
import { refusal } from '../../core/errors.ts'
import { storeOf } from '../marketplace/catalogue.ts'
import type { PurchaseProcess } from '../quick-pay/road.ts'

/** What a till asks for. Its code only names it: anybody can print one with another amount. */
export interface Charge {
  id: string
  store: string
  amount: number
  validUntil: number
  /** The payment of whoever has scanned it. */
  process?: PurchaseProcess
}

const charges = new Map<string, Charge>()

const MERCHANT_ACCOUNT = '49'
const NETWORK = 'CO.CREDIBANCO'

/** A till's new code, as text. */
export function chargeAtTill({ store, amount, minutes = 15 }: { store: string; amount: number; minutes?: number }) {
  const id = randomUUID()
  // Negative minutes make a code that is over at once: -1 puts its end 60 000 ms back.
  charges.set(id, { id, store, amount, validUntil: Date.now() + minutes * 60_000 })
  return sealEmv([
    emvField('00', '01'),
    emvField('01', '12'),
    emvField(MERCHANT_ACCOUNT, emvField('00', NETWORK) + emvField('01', id)),
    emvField('53', '170'),
    emvField('54', amount.toFixed(2)),
    emvField('58', 'CO'),
    emvField('59', storeOf(store)?.name ?? store),
    emvField('60', 'BOGOTA'),
  ])
}

export function readCharge(text: string): Charge {
  const fields = openEmv(text)
  if (!fields) throw refusal('QR_INVALID', 'This is not a payment code')
  const account = readEmvFields(fields.get(MERCHANT_ACCOUNT))
  if (account.get('00') !== NETWORK) throw refusal('QR_UNSUPPORTED', 'The code belongs to another network')
  const charge = charges.get(account.get('01') ?? '')
  // An id that the map doesn't hold is answered like one whose time has passed.
  if (!charge || charge.validUntil < Date.now()) throw refusal('QR_EXPIRED', 'The code is over')
  return charge
}
