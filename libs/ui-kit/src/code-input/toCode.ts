/** The digits of what was typed or pasted. A whole new code pasted behind an old one takes its place. */
export function toCode(text: string, length: number) {
  const digits = text.replace(/\D/g, '')
  return digits.length >= 2 * length ? digits.slice(-length) : digits.slice(0, length)
}
