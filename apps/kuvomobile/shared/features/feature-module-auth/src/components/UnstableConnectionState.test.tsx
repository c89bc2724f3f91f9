import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { UnstableConnectionState } from './UnstableConnectionState'

jest.mock('../storage/secureStore', () => require('../testing/memorySecureStore'))
jest.mock('../events/connection', () => ({ getConnection: async () => ({ isConnected: true }) }))

test('each change of the connection is reported once', async () => {
  const track = jest.spyOn(AppSessionMonitor, 'track').mockImplementation(() => undefined)
  const network = (isConnected: boolean) => ({ networkStatus: { isConnected } })
  const store = configureStore({
    reducer: { main: (state = network(false), action) => (action.type === 'connected' ? network(true) : state) },
  })
  await render(
    <Provider store={store}>
      <UnstableConnectionState title="Sin señal" description="Acércate al wifi" />
    </Provider>,
  )
  expect(screen.getByText('Sin señal')).toBeOnTheScreen()
  await waitFor(() => expect(track).toHaveBeenCalledTimes(1))

  await act(() => store.dispatch({ type: 'something else' }))
  await act(() => store.dispatch({ type: 'connected' }))
  await waitFor(() => expect(track).toHaveBeenCalledTimes(2))
  expect(track).toHaveBeenLastCalledWith('IDENTITY.INTERNET_CONNECTION', expect.any(Object))
})
