import { initialStates } from '@kuvo/shared-state'
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { SecurityVerificationProvider, useSecurityVerificationContext } from '.'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

async function share(timeout?: number) {
  const onTimeout = jest.fn()
  const store = configureStore({
    reducer: (_, { referenceId }: { type: string; referenceId?: string }) => ({
      ...initialStates,
      emailVerification: { status: 'VALIDATED', referenceId },
    }),
  })
  const { result } = await renderHook(useSecurityVerificationContext, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <SecurityVerificationProvider verificationMethod="EMAIL_VERIFICATION" timeout={timeout} onTimeout={onTimeout}>
          {children}
        </SecurityVerificationProvider>
      </Provider>
    ),
  })
  const ask = async () => {
    await act(() => result.current.executeVerificationWithId({ origin: 'LIMITS' }))
    return mockNavigate.mock.lastCall[1].referenceId as string
  }
  const passCheck = (referenceId: string) => act(() => void store.dispatch({ type: 'passed', referenceId }))
  return { security: () => result.current, ask, passCheck, onTimeout }
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('five minutes from its end a check has served its time, however long it took', async () => {
  const { security, ask, passCheck, onTimeout } = await share()
  const id = await ask()
  await wait(600_000)
  await passCheck(id)
  await wait(299_000)
  expect(security().isCurrentVerified()).toBe(true)
  expect(await ask()).toBe(id)
  await wait(1000)
  expect(onTimeout.mock.calls).toEqual([[id]])
  expect(security().isCurrentVerified()).toBe(false)
  expect(await ask()).not.toBe(id)
})

test('a check that was given up is taken up for a while, then begun anew', async () => {
  const { ask, onTimeout } = await share()
  const id = await ask()
  await wait(299_000)
  expect(await ask()).toBe(id)
  await wait(1000)
  expect(await ask()).not.toBe(id)
  expect(onTimeout).not.toHaveBeenCalled()
})

test('another check begins another wait; a cleared one ends silently', async () => {
  const { security, passCheck, onTimeout } = await share(60_000)
  for (const id of ['one', 'two']) {
    await act(() => security().setVerificationId(id))
    await passCheck(id)
    await wait(50_000)
  }
  expect(onTimeout).not.toHaveBeenCalled()
  await act(() => security().clearVerification())
  await wait(60_000)
  expect(onTimeout).not.toHaveBeenCalled()
})
