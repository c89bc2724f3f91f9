import { IdentificationPseType, UserType } from '@kuvo/shared-bff-util-documents'
import { safeParse } from 'valibot'
import { CashInDefaultValues, CashInSchema, type CashInValues } from './CashInSchema'

const { ColombiaCc, ForeignerCc, ForeignerCard, Nit } = IdentificationPseType
const payer = { selectedBankId: '1101', email: 'abril@correo.test', identificationNumber: '1000000099' }

const problemsOf = (values: Partial<CashInValues>) =>
  safeParse(CashInSchema, { ...CashInDefaultValues({}), ...payer, ...values }).issues?.map(
    ({ path, message }) => `${path?.[0]?.key}: ${message}`,
  ) ?? []

test.each<[Partial<CashInValues>, string[]]>([
  [{ method: 'pse', amount: 1 }, []],
  [{ method: 'pse', amount: 85_000_000 }, []],
  [{ method: 'pse', amount: 0 }, ['amount: min-error']],
  [{ method: 'pse', amount: 85_000_001 }, ['amount: max-error']],
  [{ method: 'pse', amount: 1, email: 'abril@' }, ['email: invalid']],
  [{ method: 'pse', amount: 1, identificationNumber: '' }, ['identificationNumber: required']],
  [{ method: 'pse', amount: 1, identificationNumber: '123' }, ['identificationNumber: invalid']],
  [
    {
      method: 'pse',
      amount: 1,
      identificationType: Nit,
      userType: UserType.Company,
      identificationNumber: '900412776-1',
    },
    [],
  ],
  [{ method: 'pse', amount: 1, identificationType: ForeignerCard, identificationNumber: 'AB12' }, []],
  [{ method: 'bre-b', amount: 0, email: '' }, []],
  [{ method: 'bre-b', amount: 11_552_000 }, []],
  [{ method: 'bre-b', amount: 11_552_001 }, ['amount: breb-max-error']],
])('%p: %p', (values, problems) => expect(problemsOf(values)).toEqual(problems))

test.each([undefined, 'cash'] as const)('with the way "%s" nothing else is wrong yet', (method) =>
  expect(problemsOf({ method, amount: 0, email: '' })).toEqual([expect.stringMatching(/^method/)]),
)

test.each([
  ['CC', ColombiaCc],
  ['CE', ForeignerCc],
  ['Nit', Nit],
  ['constructor', ColombiaCc],
])('a document "%s" starts as %s', (type, expected) =>
  expect(CashInDefaultValues({ document: { type, number: '1' } }).identificationType).toBe(expected),
)
