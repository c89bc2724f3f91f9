import { groupDigits } from './groupDigits'

/** The whole pesos that a field’s text stands for, with whatever sign, points and blanks it shows. */
export const formatToNumber = (text: string) => Number(text.replace(/\D/g, ''))

/** The digits as a field shows them; empty for zero, so that the field shows its placeholder. */
export const customFormatterAmount = (text: string) => groupDigits(text.replace(/\D/g, '').replace(/^0+/, ''))
