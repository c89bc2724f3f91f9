import { array, literal, minLength, nonEmpty, object, pipe, string, trim, variant } from 'valibot'

interface Country {
  name: string
  code: string
  taxId: string
}

export interface ForeignAnswers {
  isForeignTaxPayer?: boolean
  countries?: Country[]
}

export const noCountry: Country = { name: '', code: '', taxId: '' }

type Fault = 'answer' | 'country' | 'tax-id'

/** Whoever pays taxes nowhere else has no countries to tell, whatever stands in an entry that nobody sees any more. */
export const schema = (t: (fault: Fault) => string) =>
  variant(
    'isForeignTaxPayer',
    [
      object({ isForeignTaxPayer: literal(false) }),
      object({
        isForeignTaxPayer: literal(true),
        countries: pipe(
          array(
            object({
              name: pipe(string(), nonEmpty(t('country'))),
              code: pipe(string(), nonEmpty(t('country'))),
              taxId: pipe(string(), trim(), nonEmpty(t('tax-id'))),
            }),
          ),
          minLength(1, t('country')),
        ),
      }),
    ],
    t('answer'),
  )

export const getDefaultValues = ({ isForeignTaxPayer, countries }: ForeignAnswers = {}): ForeignAnswers => ({
  isForeignTaxPayer,
  countries,
})
