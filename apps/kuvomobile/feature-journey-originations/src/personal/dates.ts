import * as v from 'valibot'

export interface DateValue {
  day: string
  month: string
  year: string
}

export const noDate: DateValue = { day: '', month: '', year: '' }

/** Each part is there; a part that isn't is marked by itself. */
export const dateSchema = (message: string) => {
  const part = v.pipe(v.string(), v.minLength(1, message))
  return v.object({ day: part, month: part, year: part })
}

/** As the server reads it: 1998-04-30. */
export const toIsoDate = ({ day, month, year }: DateValue) =>
  `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`
