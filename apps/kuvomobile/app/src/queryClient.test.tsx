import { createGqlClientInstance, request } from '@kuvo/data-access-graphql'
import { AuthModuleUtils } from '@kuvo/feature-module-auth'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { QueryClientProvider, useMutation, useQuery } from '@tanstack/react-query'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { parse } from 'graphql'
import type { PropsWithChildren } from 'react'
import { AppState, type AppStateStatus, Button } from 'react-native'

const server = fakeServer()
const appChanges = jest.spyOn(AppState, 'addEventListener')
const { queryClient } = require('./queryClient') as typeof import('./queryClient')

const gqlClient = createGqlClientInstance({
  provider: 'STANDARD',
  serverUri: Envs.BFF_GQL_URI,
  links: [AuthModuleUtils.refreshGqlInstanceToken(jest.fn())],
})
const queryFn = () =>
  request(gqlClient, parse('query GetDebt { debt }') as never, { failure: 'Error fetching the debt' })
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
const readDebt = () => renderHook(() => useQuery({ queryKey: ['debt'], queryFn }), { wrapper })

afterEach(() => queryClient.clear())

test('a refused query goes out twice in all, and shows its error without a pause', async () => {
  server.graphql('GetDebt', { errors: [{ message: 'no' }] })
  const { result } = await readDebt()
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect([result.current.failureCount, server.requests.length]).toEqual([1, 2])
})

test('after a lost connection the cache tries once more', async () => {
  server.graphql('GetDebt', server.drop)
  const { result } = await readDebt()
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect([result.current.failureCount, server.requests.length]).toEqual([2, 4])
})

test('what is on the screen is read again when the person returns, and when the connection does', async () => {
  let debt = 300
  server.graphql('GetDebt', () => ({ debt }))
  const { result } = await readDebt()
  await waitFor(() => expect(result.current.data).toEqual({ debt: 300 }))

  const changeApp = appChanges.mock.lastCall?.[1] as (state: AppStateStatus) => void
  debt = 200
  await act(() => changeApp('background'))
  await act(() => changeApp('active'))
  await waitFor(() => expect(result.current.data).toEqual({ debt: 200 }))

  const changeConnection = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]
  debt = 100
  await act(() => changeConnection?.({ isConnected: false } as NetInfoState))
  await act(() => changeConnection?.({ isConnected: true } as NetInfoState))
  await waitFor(() => expect(result.current.data).toEqual({ debt: 100 }))
})

test('of two quick presses the second finds the button busy', async () => {
  const pay = jest.fn(() => new Promise(() => {}))
  function Pay() {
    const { mutate, isPending } = useMutation({ mutationFn: pay })
    return <Button title="Pagar" disabled={isPending} onPress={() => mutate()} />
  }
  await render(<Pay />, { wrapper })
  // No timer runs between the two.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] })
  await fireEvent.press(screen.getByRole('button'))
  await fireEvent.press(screen.getByRole('button'))
  jest.useRealTimers()
  expect(pay).toHaveBeenCalledTimes(1)
})
