import { clearGqlCommonHeaders } from '@kuvo/data-access-graphql'
import { authActions } from '@kuvo/feature-module-auth'
import { openShop } from '@kuvo/open-shop'
import { type AuthState, initialStates } from '@kuvo/shared-state'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, renderHook } from '@testing-library/react-native'
import { CHECK_NEW_EMAIL_STATUS_DELAY, useAccountEmailValidation } from './useAccountEmailValidation'

const server = fakeServer()
const authOf = (changes: Partial<AuthState>) => ({ auth: { ...initialStates.auth, ...changes } })
afterEach(() => {
  jest.useRealTimers()
  clearGqlCommonHeaders()
})

test.each([
  ['a taken address', { isValid: true, isUsed: true }, undefined, [true, 0]],
  ['a change that fails', { isValid: true, isUsed: false }, 500, [true, 1]],
  ['a good one', { isValid: true, isUsed: false }, 200, [false, 1]],
])('a new e-mail for the shop: %s', async (_, email, status, expected) => {
  const account = /\/clients\/ana\/account$/
  server.rest('GET', account, { status: { value: 'INACTIVE', reason: 'EMAIL_INVALID' } })
  server.rest('POST', /email-validations$/, { email })
  server.rest('PATCH', account, () => server.status(status ?? 200, { status: { value: 'ACTIVE' } }))
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const { result } = await renderHook(useAccountEmailValidation, { wrapper: openShop(authOf({ id: 'ana' })).wrapper })
  await act(() => result.current.checkAccount())
  await act(async () => result.current.setEmail('ana@nuevo.test'))
  expect(result.current.isModalOpen).toBe(true)

  server.rest('GET', account, { status: { value: 'ACTIVE' } })
  const later = jest.spyOn(globalThis, 'setTimeout')
  await act(() => result.current.validateNewEmail())
  const readAgain = later.mock.calls.find(([, ms]) => ms === CHECK_NEW_EMAIL_STATUS_DELAY)?.[0]
  later.mockRestore()
  await act(async () => void (await readAgain?.()))
  const changes = server.requests.filter(({ method }) => method === 'PATCH').length
  expect([result.current.isModalOpen, changes]).toEqual(expected)
  expect(result.current.isLoading).toBe(false)
})

test('an account that was asked for by somebody who has left says nothing about the next one', async () => {
  const answer = server.hold({ status: { value: 'INACTIVE', reason: 'EMAIL_INVALID' } })
  server.rest('GET', /\/clients\/ana\/account$/, answer)
  const { store, wrapper } = openShop(authOf({ id: 'ana' }))
  const { result } = await renderHook(useAccountEmailValidation, { wrapper })
  await act(async () => {
    result.current.setEmail('ana@nuevo.test')
    void result.current.checkAccount()
  })
  await act(async () => void store.dispatch(authActions.setUserData({ id: 'eva' })))
  await act(answer.release)
  expect(result.current).toMatchObject({ email: '', isModalOpen: false, account: undefined })
  expect(store.getState().marketplace.cart.isValidEmail).toBe(true)
})
