import type { TFunction } from 'i18next'
import * as v from 'valibot'

const name = (pattern: RegExp, message: string) => v.pipe(v.string(), v.trim(), v.regex(pattern, message))

const required = /^[A-Za-zÀ-ÖØ-öø-úü ]{2,}$/
const optional = /^[A-Za-zÀ-ÖØ-öø-úü ]*$/

export const namesSchema = (t: TFunction<'feature-journey-identity'>) =>
  v.object({
    firstName: name(required, t('user-creation-form.form.first-name.error')),
    middleName: name(optional, t('user-creation-form.form.middle-name.error')),
    lastName: name(required, t('user-creation-form.form.last-name.error')),
    secondLastName: name(optional, t('user-creation-form.form.second-last-name.error')),
  })
