import { check, forward, maxValue, minLength, minValue, nonEmpty, number, object, pipe, string } from 'valibot'

const LEAST = 100_000
const MOST = 1_000_000_000

type Fault = 'required' | 'minimum' | 'maximum'

export const economicInformationSchema = (t: (fault: Fault, field?: 'expenses') => string) =>
  pipe(
    object({
      occupation: pipe(string(t('required')), nonEmpty(t('required'))),
      economicActivityCode: pipe(string(t('required')), minLength(1, t('required'))),
      incomes: pipe(number(t('required')), minValue(LEAST, t('minimum')), maxValue(MOST, t('maximum'))),
      expenses: pipe(number(t('required')), minValue(0, t('minimum'))),
    }),
    forward(
      check(({ incomes, expenses }) => expenses <= incomes, t('maximum', 'expenses')),
      ['expenses'],
    ),
  )
