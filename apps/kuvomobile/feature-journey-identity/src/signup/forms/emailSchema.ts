import type { TFunction } from 'i18next'
import * as v from 'valibot'

export const emailSchema = (t: TFunction<'feature-journey-identity'>) => {
  const message = t('email-input.form.email.error')
  return v.object({ email: v.pipe(v.string(), v.trim(), v.nonEmpty(message), v.email(message)) })
}
