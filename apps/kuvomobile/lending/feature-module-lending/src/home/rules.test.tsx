import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { initialStates, type LendingState } from '@kuvo/shared-state'
import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { useMiniCupoCard } from './mini-cupo/MiniCupo'
import { obstacleOf } from './mini-cupo/obstacleOf'
import { UseCases as Cupo } from './mini-cupo/UseCases'
import { useMiniEligibility } from './mini-lending/MiniEligibility'
import { useMiniPreapprovalFactory } from './mini-lending/MiniPreapproval'
import { useMiniLendingFactory } from './mini-lending/useMiniLendingFactory'
import { useMiniRepayFactory } from './mini-repay/useMiniRepayFactory'

/** What a hook answers for somebody with this credit. */
async function ask<Answer>(hook: () => Answer, changes: Partial<LendingState>) {
  const lending = { ...initialStates.lending, ...changes }
  const store = configureStore({ reducer: { lending: () => lending } })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return (await renderHook(hook, { wrapper })).result.current
}

const nameOf = (table: object, member: unknown) =>
  Object.entries(table).find(([, value]) => value === member && value !== undefined)?.[0]

const setFlags = (value: 'on' | 'off') =>
  ToggleAccessorFactory('STORAGE', { IS_PREMIUM_ENABLED: value, ENABLE_CUSTOM_ZUVERI_TEST: value })
beforeEach(() => setFlags('off'))

const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)
const zuveri = { amount: 8_000_000, expirationDate: day(9), segment: 'SEGMENT_A' }
const zuveriLoan = { evaluationType: 'FINANCIA', state: 'CURRENT' } as NonNullable<LendingState['loans']>[number]
const usable = { state: { value: 'AVAILABLE', reason: null }, isPurchaseAffordable: true } as const

test.each<[LendingState['kuvoCupo'], string | undefined, string | undefined]>([
  [usable, 'Available', 'AvailableV2'],
  [{ state: { value: 'AVAILABLE' } }, 'AvailableLowBalance', 'AvailableLowBalanceV2'],
  [{ state: { value: 'FROZEN', reason: 'ECM_POLICY' } }, 'Frozen', 'FrozenV2'],
  [{ state: { value: 'NOT_ASSIGNED' } }, 'NotAssigned', 'NotAssigned'],
  [{ state: { value: 'CANCELED', reason: 'PER_USER_REQUEST' } }, 'Deactivated', 'DeactivatedV2'],
  [{ state: { value: 'CANCELED', reason: 'DELINQUENCY' } }, undefined, undefined],
  [{ state: { value: 'BLOCKED', reason: 'PER_USER_REQUEST' } }, undefined, undefined],
  [{ state: {} }, undefined, undefined],
])('the credit line %j', async (kuvoCupo, one, several) => {
  const forOne = await ask(useMiniCupoCard, { kuvoCupo })
  const forSeveral = await ask(useMiniCupoCard, { kuvoCupo, isMultiProductCandidate: true })
  expect([nameOf(Cupo, forOne), nameOf(Cupo, forSeveral)]).toEqual([one, several])
})

test('a premium card stands before every state of the line; what is no variant is reported and ignored', async () => {
  const frozen = { kuvoCupo: { state: { value: 'FROZEN' } } } as const
  const cardFor = async (treatment: string) =>
    nameOf(Cupo, await ask(useMiniCupoCard, { ...frozen, premiumSegments: { treatment } }))
  expect(await cardFor('PREMIUM_NC1')).toBe('Frozen')
  setFlags('on')
  expect([await cardFor('PREMIUM_NC1'), await cardFor('premium_ec_sticky')]).toEqual([
    'PremiumUpfront',
    'PremiumGamified',
  ])
  const error = jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(await cardFor('PREMIUM_EC_CONTROL')).toBe('Frozen')
  expect(error).toHaveBeenCalledWith('[Invalid Premium Variant] - PREMIUM_EC_CONTROL')
  error.mockRestore()
})

test.each<[string, Partial<LendingState>, string | undefined]>([
  ['expired and used', { preapproval: { expirationDate: day(0), used: true } }, 'Expired'],
  ['valid', { preapproval: { expirationDate: day(2), used: false } }, 'Available'],
  ['used', { preapproval: { expirationDate: day(2), used: true } }, undefined],
  ['unknown', { preapproval: { expirationDate: day(2) } }, undefined],
  [
    'in the first purchase',
    { preapproval: { used: false }, kuvoCupo: { state: { value: 'NOT_ASSIGNED' } }, loans: [zuveriLoan] },
    'FirstPurchase',
  ],
])('a pre-approval that is %s', async (_, state, expected) => {
  const card = await ask(() => useMiniPreapprovalFactory().build(), state)
  expect(card?.name).toBe(expected)
})

test.each<[string, Partial<LendingState>, string | undefined]>([
  ['nobody', {}, undefined],
  ['a premium client', { premiumSegments: { treatment: 'PREMIUM_NC1' } }, 'ZuveriPreapprovalPremium'],
  ['a treatment in small letters', { premiumSegments: { treatment: 'premium_nc1' } }, 'ZuveriOffer'],
  ['a treatment of other cards', { premiumSegments: { treatment: 'PREMIUM_EC1' } }, 'ZuveriOffer'],
  ['a client of the test', { customZuveriTreatment: 'TREATMENT_48' }, 'ZuveriCustomCrossSell'],
])('a larger credit for %s', async (_, state, expected) => {
  setFlags('on')
  const zuveriPreapproval = expected ? zuveri : undefined
  const card = await ask(useMiniEligibility, { eligibilityConfig: { zuveriPreapproval }, ...state })
  expect(card?.name).toBe(expected)
})

test('the row holds the first two that have something to say', async () => {
  const familiesOf = async (state: Partial<LendingState>) =>
    (await ask(useMiniLendingFactory, state)).map(({ name }) => name)
  const all = { kuvoCupo: usable, eligibilityConfig: { zuveriPreapproval: zuveri }, loans: [zuveriLoan] }
  expect(await familiesOf(all)).toEqual(['MiniCupo', 'MiniEligibility'])
  expect(await familiesOf({ loans: [zuveriLoan] })).toEqual(['MiniZuveriCredit'])
  expect(await familiesOf({})).toEqual([])
  // A home whose largest number is the available amount has room for what else there is.
  const beside = await ask(() => useMiniLendingFactory(true), all)
  expect(beside.map(({ name }) => name)).toEqual(['MiniEligibility', 'MiniZuveriCredit'])
})

const debit = { isConnected: false, currentTransactionStatus: 'PROCESSING' }
test.each([
  [undefined, debit, undefined],
  ['UP_TO_DATE', debit, 'MiniRepayDruoProcessing'],
  ['COMPLETED', { isConnected: true }, undefined],
  ['SOFT_OVERDUE', { isConnected: true }, 'MiniRepayOverdue'],
  ['OVERDUE_CLOSE_DUE_DATE', { isConnected: true }, 'MiniRepayOverdue'],
  ['OVERDUE_THRESHOLD', { isConnected: true }, 'MiniRepayOverdueThreshold'],
] as const)('the payment status %s with the debit %j', (paymentStatus, automaticPayment, expected) => {
  expect(useMiniRepayFactory().build({ paymentStatus, automaticPayment })?.name).toBe(expected)
})

test.each<[LendingState['kuvoCupo']['state'], string, string | undefined]>([
  [{ value: 'CANCELED', reason: 'ECM_POLICY' }, 'NO_ACTIVE_LOANS', 'closed'],
  [{ value: 'CANCELED', reason: 'DELINQUENCY' }, 'OVERDUE_LOANS', 'frozen'],
  [{ value: 'BLOCKED', reason: 'PER_USER_REQUEST' }, 'INTEREST_LOANS', 'deactivated'],
  [{ value: 'NOT_ASSIGNED' }, 'INTEREST_LOANS', 'not-assigned'],
  [{ value: 'AVAILABLE' }, 'INTEREST_LOANS', undefined],
])('the home says of the credit line %j what the credits say', (state, clientSegment, expected) => {
  const { financialStatus } = initialStates.lending
  const kuvoCupo = { state, isPurchaseAffordable: true }
  const line = { kuvoCupo, financialStatus: { ...financialStatus, clientSegment }, isMultiProductCandidate: false }
  expect(obstacleOf(line)).toBe(expected)
})
