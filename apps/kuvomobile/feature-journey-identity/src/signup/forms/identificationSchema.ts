import type { TFunction } from 'i18next'
import * as v from 'valibot'

type Translate = TFunction<'feature-journey-identity', 'account-creation-identification-input'>

/** `cellphone`: ten digits. People type their phone where their id belongs. */
export function identificationSchema(t: Translate, cellphone: string) {
  const message = t('form.id-number.error')
  return v.pipe(
    v.object({
      idType: v.pipe(v.string(), v.nonEmpty(t('form.id-type.error'))),
      idNumber: v.pipe(
        v.string(),
        // Six to eight digits, or ten of which the first is 1 or 2.
        v.regex(/^(?:\d{6,8}|[12]\d{9})$/, message),
      ),
      idTypeConfirmation: v.pipe(v.string(), v.nonEmpty(t('form.id-type-confirmation.error'))),
      idNumberConfirmation: v.string(),
    }),
    v.forward(
      v.partialCheck(
        [['idNumber'], ['idNumberConfirmation']],
        ({ idNumber, idNumberConfirmation }) => idNumber === idNumberConfirmation,
        t('form.id-number-confirmation.error'),
      ),
      ['idNumberConfirmation'],
    ),
    v.forward(
      v.partialCheck(
        [['idNumber']],
        ({ idNumber }) => idNumber !== cellphone,
        t('form.id-number.equal-cellphone-error'),
      ),
      ['idNumber'],
    ),
  )
}
