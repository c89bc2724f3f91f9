import type { TopUpProduct } from './data/topUps'
import { formatDateTime, formatPaymentDate } from './formats'
import { isPhoneNumber, toPhoneNumber } from './screens/PhoneNumberInput/phoneNumber'
import { balanceOffers, offersFor, packagesOf } from './screens/ProductCatalog/catalogue'

test.each([
  ['3104564821', '3104564821', true],
  ['+57 310 456 4821', '3104564821', true],
  ['0057-310-456-4821', '3104564821', true],
  // Ten characters, but three digits are missing.
  ['+573001234', '573001234', false],
  ['310456482', '310456482', false],
  ['31045648211', '31045648211', false],
  ['6014564821', '6014564821', false],
  ['', '', false],
])('"%s" is the number "%s", to be topped up: %s', (typed, number, isRight) => {
  expect(toPhoneNumber(typed)).toBe(number)
  expect(isPhoneNumber(toPhoneNumber(typed), { minLength: 10, maxLength: 10 })).toBe(isRight)
})

test('a payment day has no time zone, a top-up’s moment has the phone’s; what is no date is left out', () => {
  expect(formatPaymentDate('2025-03-05')).toBe('5 de Mar de 2025')
  expect(formatDateTime(new Date(2025, 0, 1, 9, 5).toISOString())).toBe('01 ene - 09:05')
  expect([formatPaymentDate(null), formatPaymentDate('mañana'), formatDateTime(undefined)]).toEqual(['', '', ''])
})

const product = (productId: string, productType: string, rest: Partial<TopUpProduct>): TopUpProduct => ({
  productId,
  productType,
  productDescription: productId,
  amountType: 'FIXED',
  amount: null,
  minAmount: null,
  maxAmount: null,
  allowedAmounts: null,
  active: true,
  ...rest,
})

const open = product('saldo', 'RECARGA', { amountType: 'OPEN', minAmount: 5000, maxAmount: 30_000 })
const closed = product('saldo-fijo', 'Saldo', { amountType: 'CLOSED', allowedAmounts: [20_000, 40_000] })
const data = product('datos', 'Recarga de datos', { amount: 20_000 })
const calls = product('minutos', 'PAQUETE', { amount: 8000 })
const products = [open, closed, data, calls]

test('balance is offered once for each amount, and packages by what they are for', () => {
  expect(balanceOffers(products).map(({ amount }) => amount)).toEqual([5000, 10_000, 20_000, 30_000, 40_000])
  expect(packagesOf(products).map(({ group, offers }) => [group, offers.map(({ name }) => name)])).toEqual([
    ['data', ['datos']],
    ['calls', ['minutos']],
  ])
})

test.each([
  [20_000, 'saldo', ['datos']],
  [12_300, 'saldo', []],
  [8000, 'saldo', ['minutos']],
  [90_000, undefined, []],
])('an earlier top-up of %i may have been %s or %j', (amount, balance, packages) => {
  const found = offersFor(products, amount)
  expect(found.balance?.productId).toBe(balance)
  expect(found.packages.map(({ productId }) => productId)).toEqual(packages)
})
