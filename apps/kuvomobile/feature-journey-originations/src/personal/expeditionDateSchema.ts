import { isValidDate } from '@kuvo/util-dates'
import * as v from 'valibot'
import { dateSchema, noDate } from './dates'

export const defaultValues = { expeditionDate: noDate }

export const schema = (t: (key: 'dates.error') => string) => {
  const wrongDate = t('dates.error')
  return v.object({ expeditionDate: v.pipe(dateSchema(wrongDate), v.check(isValidDate, wrongDate)) })
}
