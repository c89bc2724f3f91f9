import { customFormatterAmount, formatToNumber } from '@kuvo/currency-util-format'

/** Beyond these digits numbers lose their last ones. */
const mostDigits = 15

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** “$ 100.000”; empty for nothing and for zero, so that the placeholder shows. */
export function amountText(amount: number | string | null | undefined) {
  const digits = customFormatterAmount(String(typeof amount === 'number' ? Math.trunc(amount) : (amount ?? '')))
  return digits && `$ ${digits}`
}

export interface Edit {
  text: string
  /** Where the cursor stands in `text`. */
  caret: number
  /** Deleted behind the cursor, not before it. */
  isForward?: boolean
}

/** What an edit makes of the amount, and where the cursor belongs once its digits are grouped anew. */
export function editAmount(shown: string, { text: typed, caret, isForward = false }: Edit) {
  const text = withoutCents(typed)
  let before = digitsOf(text.slice(0, caret))
  let after = digitsOf(text.slice(caret))
  // Only a point was deleted: the person meant the digit beside it.
  const lostPoint = text.length < shown.length && digitsOf(text) === digitsOf(shown) && points(text) < points(shown)
  if (lostPoint && isForward) after = after.slice(1)
  if (lostPoint && !isForward) before = before.slice(0, -1)

  const amount = formatToNumber(before.slice(0, Math.max(0, mostDigits - after.length)) + after.slice(0, mostDigits))
  return { amount, caret: placeBefore(amountText(amount), after.length) }
}

/** A pasted amount may have cents, "$ 50.000,00", "50,000.00" or "50000.00": taken for digits they would make it a hundredfold. */
const withoutCents = (text: string) => text.replace(/(?<=,.*|\d{4})\.\d{1,2}\s*$/, '').replace(/,\d{1,2}\s*$/, '')

const points = (text: string) => text.split('.').length

/** The place with this many digits behind it, before a point rather than after it. */
function placeBefore(text: string, digits: number) {
  let place = text.length
  for (let left = digits; left > 0 && place > 2; place--) {
    if (/\d/.test(text.charAt(place - 1))) left--
  }
  return text.charAt(place - 1) === '.' ? place - 1 : place
}
