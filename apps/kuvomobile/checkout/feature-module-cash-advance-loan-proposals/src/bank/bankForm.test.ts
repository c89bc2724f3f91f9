import { safeParse } from 'valibot'
import { MOCK_BANKS, useAccountHolder, useBankList } from './accountData'
import { bankFormSchema } from './bankForm'

const valid = { bankCode: 'nu', accountNumber: '001234', accountType: 'savings' }

test.each([
  [{}, undefined],
  [{ bankCode: '' }, 'required'],
  [{ accountNumber: '12345' }, 'minLength'],
  [{ accountNumber: '12a' }, 'minLength'],
  [{ accountNumber: '1'.repeat(21) }, 'maxLength'],
  [{ accountNumber: '123 456' }, 'numeric'],
  [{ accountType: 'gold' }, 'required'],
])('an account with %j: %s', (change, code) =>
  expect(safeParse(bankFormSchema, { ...valid, ...change }).issues?.[0]?.message).toBe(code),
)

const holder = { fullName: 'Ana Ruiz', idNumber: '1020304050', idType: 'CC' }

test.each([
  [holder, holder],
  [{ ...holder, idNumber: 1_020_304_050 }, undefined],
  [{ ...holder, idType: 'TI' }, undefined],
  [undefined, undefined],
])('the holder %j is read as %j', (accountHolder, read) => expect(useAccountHolder({ accountHolder })).toEqual(read))

test('a list with one incomplete bank is replaced whole, an empty one isn’t', () => {
  expect(useBankList({ banks: [...MOCK_BANKS, { code: 'x', name: 'X' }] })).toBe(MOCK_BANKS)
  expect(useBankList({ banks: [] })).toEqual([])
})
