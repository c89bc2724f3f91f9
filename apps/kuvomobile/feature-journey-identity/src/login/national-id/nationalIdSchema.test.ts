import { safeParse } from 'valibot'
import { nationalIdSchema } from './nationalIdSchema'

test.each([
  ['12345', false],
  ['123456', true],
  ['12345678', true],
  ['123456789', false],
  ['1234567890', true],
  ['2234567890', true],
  ['9234567890', true],
  ['3234567890', false],
  ['0234567890', false],
  ['0101010101', true],
  ['12345678901', false],
  ['12345a', false],
  ['123456\n', false],
])('%j as a card’s number: %s', (idNumber, isValid) =>
  expect(safeParse(nationalIdSchema, { idType: 'C.C.', idNumber }).success).toBe(isValid),
)
