import { groupDigits } from './groupDigits'

/** The whole pesos that a field’s text stands for, with whatever sign, points and blanks it shows. */
export const formatToNumber = (text: string) => Number(text.replace(/\D/g, ''))

const isGrouped = /^\d{1,3}(\.\d{3})+$/

/** The digits as a field shows them, without cents; empty for zero, so that the field shows its placeholder. */
export function customFormatterAmount(text: string) {
  // "1234.5" is a number turned into text, "1.234" what a field showed before.
  const whole = /^\d+\.\d+$/.test(text) && !isGrouped.test(text) ? text.replace(/\..*/, '') : text
  return groupDigits(whole.replace(/\D/g, '').replace(/^0+/, ''))
}
