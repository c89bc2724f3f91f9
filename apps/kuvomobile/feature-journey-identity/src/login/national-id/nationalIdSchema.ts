import { minLength, object, pipe, regex, string } from 'valibot'

/** Cards have 6, 7, 8 or 10 digits; those of 10 begin with 1, 2 or 9, but for one number that reviewers use. */
const CARD_NUMBER = /^(?:\d{6,8}|[129]\d{9}|0101010101)$/

export const nationalIdSchema = object({
  idType: pipe(string(), minLength(1)),
  idNumber: pipe(string(), regex(CARD_NUMBER)),
})

export const defaultValues = { idType: 'C.C.', idNumber: '' }
