import type { TFunction } from 'i18next'
import * as v from 'valibot'

type Translate = TFunction<'feature-journey-identity', 'account-creation-identification-input'>

/** Six to eight digits, or ten of which the first is 1 or 2. */
const CARD_NUMBER = /^(?:\d{6,8}|[12]\d{9})$/

/** `cellphone`: ten digits. People type their phone where their id belongs. */
export function identificationSchema(t: Translate, cellphone: string) {
  return v.pipe(
    v.object({
      idType: v.pipe(v.string(), v.nonEmpty(t('form.id-type.error'))),
      idNumber: v.pipe(
        v.string(),
        v.check((id) => id !== cellphone, t('form.id-number.equal-cellphone-error')),
        // No id looks like a cellphone: one message is enough.
        v.check((id) => id === cellphone || CARD_NUMBER.test(id), t('form.id-number.error')),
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
  )
}
