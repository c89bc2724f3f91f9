import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { runningToggleAccessor } from '@kuvo/data-access-toggles'
import { renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../store'
import { useNotice } from './useNotice'

jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.4.0' }))

test.each([
  ['1.5', 'minimum-version'],
  ['1.4', undefined],
  [6, undefined],
])('without an answer of the store, the minimum %j gives the notice %s', async (minimum, kind) => {
  const config = jest.spyOn(runningToggleAccessor(), 'getToggleWithConfig').mockReturnValue({ minimum })
  const store = createAppStore(AppSessionMonitor.reduxMiddleware())
  const { result } = await renderHook(useNotice, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect(result.current?.kind).toBe(kind)
  if (result.current?.kind === 'minimum-version') expect(result.current.updateUrl).toMatch(/^http/)
  config.mockRestore()
})
