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

const verified = { status: 'VALIDATED', referenceId: '' }

async function share(timeout?: number) {
  const onTimeout = jest.fn()
  const store = configureStore({ reducer: () => ({ ...initialStates, emailVerification: verified }) })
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
  return { security: () => result.current, ask, onTimeout }
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('an id holds for five minutes from its first use, and then nobody counts as verified', async () => {
  const { security, ask, onTimeout } = await share()
  const id = await ask()
  verified.referenceId = id
  await pass(299_000)
  expect(await ask()).toBe(id)
  expect(security().isCurrentVerified()).toBe(true)
  await pass(1000)
  expect(onTimeout.mock.calls).toEqual([[id]])
  expect(security().isCurrentVerified()).toBe(false)
  expect(await ask()).not.toBe(id)
})

test('another id begins another wait; a cleared one ends silently', async () => {
  const { security, onTimeout } = await share(60_000)
  await act(() => security().setVerificationId('one'))
  await pass(50_000)
  await act(() => security().setVerificationId('two'))
  await pass(50_000)
  expect(onTimeout).not.toHaveBeenCalled()
  await act(() => security().clearVerification())
  await pass(60_000)
  expect(onTimeout).not.toHaveBeenCalled()
})
