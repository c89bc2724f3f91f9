import { safeParse } from 'valibot'
import {
  CreatePocketDefaultValues,
  CreatePocketSchema,
  PocketDepositDefaultValues,
  PocketDepositSchema,
} from './schemas'

const create = CreatePocketSchema({ maxAmount: 500, existingPocketNames: ['Viaje a Capurganá y más', 'Techo'] })
const problem = (result: { issues?: [{ message: string }, ...unknown[]] }) => result.issues?.[0].message

test.each([
  ['   ', undefined, 'required'],
  [` ${'a'.repeat(20)} `, undefined, undefined],
  ['a'.repeat(21), undefined, 'max-length'],
  ['Viaje a Capurganá y más', undefined, 'max-length'],
  [' TECHO', undefined, 'pocket-name-already-exists'],
  ['Téchó', 500, undefined],
  ['Casa', 500.01, 'max-amount'],
])('a new pocket called “%s” with %s pesos: %s', (name, initialTransferAmount, code) => {
  expect(problem(safeParse(create, { ...CreatePocketDefaultValues, name, initialTransferAmount }))).toBe(code)
})

test.each([
  [0, 500, 'required'],
  [0.01, 500, undefined],
  [500, 500, undefined],
  [0.02, 0.001, 'max-amount'],
])('%s pesos of %s can move: %s', (amount, maxAmount, code) => {
  expect(problem(safeParse(PocketDepositSchema(maxAmount), { ...PocketDepositDefaultValues, amount }))).toBe(code)
})
