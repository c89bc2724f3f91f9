/** What counts of a number that was typed or pasted: "+57 300 123 4567" is 3001234567. */
export function toPhoneNumber(text: string) {
  const digits = text.replace(/\D/g, '')
  return /^(00)?57\d{10}$/.test(digits) ? digits.slice(-10) : digits
}

interface Limits {
  minLength?: number
  maxLength?: number
}

/** Every mobile phone of the country begins with 3. */
export const isPhoneNumber = (number: string, { minLength = 1, maxLength = Number.POSITIVE_INFINITY }: Limits) =>
  number.startsWith('3') && number.length >= minLength && number.length <= maxLength
