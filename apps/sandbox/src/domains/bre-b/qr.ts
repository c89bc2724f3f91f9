import { emvField, openEmv, readEmvFields, sealEmv } from '../../core/emv.ts'

export type QrPayment = { key: string; amount?: number; city?: string }

const KEY_ACCOUNT = '26'
const AMOUNT = '54'
const CITY = '60'

export const encodeQr = ({ key, amount, city = 'BOGOTA' }: QrPayment) =>
  sealEmv([
    emvField('00', '01'),
    emvField('01', amount === undefined ? '11' : '12'),
    emvField(KEY_ACCOUNT, emvField('01', key)),
    emvField('53', '170'),
    amount === undefined ? '' : emvField(AMOUNT, amount.toFixed(2)),
    emvField('58', 'CO'),
    emvField(CITY, city),
  ])

/** Nothing for a text that isn't a code for a transfer. */
export function decodeQr(content: string): QrPayment | undefined {
  const fields = openEmv(content)
  const key = readEmvFields(fields?.get(KEY_ACCOUNT)).get('01')
  const amount = fields?.get(AMOUNT)
  return key ? { key, city: fields?.get(CITY), ...(amount && { amount: Number(amount) }) } : undefined
}
