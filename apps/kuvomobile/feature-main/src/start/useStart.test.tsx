import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../store'
import { useStart } from './useStart'

const mockOutcomes = ['unreachable', 'signed-out']
jest.mock('@kuvo/feature-module-auth', () => ({
  ...jest.requireActual('@kuvo/feature-module-auth'),
  restoreSession: () => async () => mockOutcomes.shift(),
}))
jest.mock('./prepare', () => ({ prepareStart: async () => {} }))

test('a start that maintenance has stopped goes on when it is over', async () => {
  const store = createAppStore(AppSessionMonitor.reduxMiddleware())
  const { result, rerender } = await renderHook(({ isClosed }: { isClosed: boolean }) => useStart(isClosed), {
    initialProps: { isClosed: true },
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => {})
  expect(result.current.isUnreachable).toBe(true)

  await rerender({ isClosed: false })
  await act(async () => {})
  expect(result.current.isUnreachable).toBe(false)
})
