export const MASK_SYMBOL = '*'

export const OPTIONS_DEFAULT_VALUES = { visibleChars: 4, maxMaskSymbols: 2, maskSymbol: MASK_SYMBOL }
export type MaskOptions = Partial<typeof OPTIONS_DEFAULT_VALUES>

/** What isn't there reads as the empty text. */
type Text = string | null | undefined

/** "123****890" */
export const maskCellphone = (phone: Text) => maskMiddle(phone, 3, 3)

/** "123*****90" */
export const maskDNI = (id: Text) => maskMiddle(id, 3, 2)

/** "j********z@kuvo.co"; a given length hides how long the address is. */
export function maskEmail(given: Text, maskLength?: number) {
  const email = given ?? ''
  const parts = /^(.)(.*)(.@.*)$/u.exec(email)
  if (!parts) return email
  const [, first = '', hidden = '', tail = ''] = parts
  return first + MASK_SYMBOL.repeat(maskLength || [...hidden].length) + tail
}

/** "Jua* Cam*** Pér**" */
export const maskName = (name: Text) =>
  (name ?? '')
    .split(' ')
    .map((word) => maskMiddle(word, 3, 0))
    .join(' ')

/** "**7890": the mask tells nothing of the length beyond `maxMaskSymbols`. */
export function maskString(given: Text, options: MaskOptions = {}) {
  const { visibleChars, maxMaskSymbols, maskSymbol } = { ...OPTIONS_DEFAULT_VALUES, ...options }
  const text = given ?? ''
  const characters = [...text]
  const count = Math.min(characters.length - visibleChars, maxMaskSymbols)
  return count > 0 ? maskSymbol.repeat(count) + characters.slice(characters.length - visibleChars).join('') : text
}

function maskMiddle(given: Text, start: number, end: number) {
  const text = given ?? ''
  const characters = [...text]
  const hidden = characters.length - start - end
  if (hidden <= 0) return text
  return [...characters.slice(0, start), MASK_SYMBOL.repeat(hidden), ...characters.slice(start + hidden)].join('')
}
