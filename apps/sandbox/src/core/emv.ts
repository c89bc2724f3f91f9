// Payment codes follow the EMV layout: two digits for the field, two for the length, then the value; the last field is
// a checksum over everything before it.

const CHECKSUM = '63'

export const emvField = (id: string, value: string) => id + String(value.length).padStart(2, '0') + value

/** Ends a code with its checksum. */
export function sealEmv(fields: string[]) {
  const content = `${fields.join('')}${CHECKSUM}04`
  return content + checksum(content)
}

/** Nothing for a text that isn't a payment code, or isn't whole. */
export function openEmv(content: string) {
  const body = content.slice(0, -4)
  if (!body.endsWith(`${CHECKSUM}04`) || checksum(body) !== content.slice(-4).toUpperCase()) return undefined
  return readEmvFields(content)
}

export function readEmvFields(text = '') {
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
