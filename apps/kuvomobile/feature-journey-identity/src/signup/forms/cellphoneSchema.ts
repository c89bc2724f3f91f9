import type { TFunction } from 'i18next'
import * as v from 'valibot'

export const cellphoneSchema = (t: TFunction<'feature-journey-identity'>) => {
  const message = t('account-creation-cellphone-input.form.cellphone.error')
  return v.object({
    countryCode: v.string(),
    cellphone: v.pipe(v.string(), v.minLength(10, message), v.regex(/^[39]\d*$/, message)),
  })
}
