// Payment codes follow the EMV layout: two digits for the field, two for the length, then the value; the last field is
// a checksum over everything before it.

export type QrPayment = { key: string; amount?: number; city?: string }

const KEY_ACCOUNT = '26'
const AMOUNT = '54'
const CITY = '60'
const CHECKSUM = '63'

export function encodeQr({ key, amount, city = 'BOGOTA' }: QrPayment) {
  const fields = [
    field('00', '01'),
    field('01', amount === undefined ? '11' : '12'),
    field(KEY_ACCOUNT, field('01', key)),
    field('53', '170'),
    amount === undefined ? '' : field(AMOUNT, amount.toFixed(2)),
    field('58', 'CO'),
    field(CITY, city),
  ]
  const content = `${fields.join('')}${CHECKSUM}04`
  return content + checksum(content)
}

/** Nothing for a text that isn't a payment code. */
export function decodeQr(content: string): QrPayment | undefined {
  const body = content.slice(0, -4)
  if (!body.endsWith(`${CHECKSUM}04`) || checksum(body) !== content.slice(-4).toUpperCase()) return undefined
  const fields = readFields(content)
  const key = readFields(fields.get(KEY_ACCOUNT) ?? '').get('01')
  const amount = fields.get(AMOUNT)
  return key ? { key, city: fields.get(CITY), ...(amount && { amount: Number(amount) }) } : undefined
}

const field = (id: string, value: string) => id + String(value.length).padStart(2, '0') + value

function readFields(text: string) {
  const fields = new Map<string, string>()
  for (let at = 0; at + 4 <= text.length; ) {
    const length = Number(text.slice(at + 2, at + 4))
    fields.set(text.slice(at, at + 2), text.slice(at + 4, at + 4 + length))
    at += 4 + length
  }
  return fields
}

/** CRC-16/CCITT-FALSE */
function checksum(text: string) {
  let value = 0xffff
  for (const byte of Buffer.from(text)) {
    value ^= byte << 8
    for (let bit = 0; bit < 8; bit++) value = value & 0x8000 ? (value << 1) ^ 0x1021 : value << 1
    value &= 0xffff
  }
  return value.toString(16).toUpperCase().padStart(4, '0')
}
