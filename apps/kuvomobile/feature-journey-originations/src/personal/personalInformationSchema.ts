import { isAtLeast18YearsOld, isValidDate } from '@kuvo/util-dates'
import * as v from 'valibot'
import { dateSchema, noDate } from './dates'

type Translate = (key: 'dates.error' | 'gender.error') => string

export const defaultValues = { gender: '', birthDate: noDate }

export const schema = (t: Translate) => {
  const wrongDate = t('dates.error')
  return v.object({
    gender: v.pipe(v.string(), v.picklist(['M', 'F'], t('gender.error'))),
    birthDate: v.pipe(dateSchema(wrongDate), v.check(isValidDate, wrongDate), v.check(isAtLeast18YearsOld, wrongDate)),
  })
}
