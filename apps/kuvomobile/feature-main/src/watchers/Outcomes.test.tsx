import { idempotencyKeyFor, openIntentionsOf } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { lendingStore } from '@kuvo/feature-module-lending'
import { REPAYMENT } from '@kuvo/feature-module-repayment'
import { renderScreen } from '@kuvo/render-screen'
import { UserRole } from '@kuvo/shared-state'
import { snackbar } from '@kuvo/ui-kit'
import { fakeServer, settled } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Outcomes } from './Outcomes'

const server = fakeServer()
const statuses = new Map<string, string>()

let people = 0
beforeEach(async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  openIntentionsOf(`ana-${++people}`)
  statuses.clear()
  server.graphql('getTransactionStatus', ({ getTransactionStatusInput: { reference } }) => ({
    getTransactionStatus: { status: statuses.get(reference) },
  }))
  server.graphql('GetAuthenticatedClient', { getClient: {} })
  server.graphql('GetUserRole', { getUserRole: { role: UserRole.CLIENT_USER } })
})

afterEach(() => jest.useRealTimers())

/** A payment by wallet that nobody has confirmed yet. */
async function begin(reference: string) {
  statuses.set(reference, 'PENDING')
  const remember = () => ({ method: 'NEQUI', amount: 50_000 })
  await idempotencyKeyFor<string, object>(REPAYMENT, { endsLater: true, remember }).send(
    reference,
    async () => ({ reference }),
    { isAnother: true },
  )
}
const open = (isLoggedIn = true) =>
  renderScreen(Outcomes, {
    reducers: { lending: lendingStore },
    state: { auth: { isLoggedIn, id: 'ana', role: UserRole.CLIENT_USER } },
  })
const told = () => screen.findByText(/^Tu pago .* ya entró$/)

test('two payments that arrived at once are both told', async () => {
  for (const reference of ['r1', 'r2']) {
    await begin(reference)
    statuses.set(reference, 'APPROVED')
  }
  await open()
  expect(await told()).toBeOnTheScreen()
  await fireEvent.press(screen.getByTestId('snackbar-dismiss'))
  expect(await told()).toBeOnTheScreen()
  await fireEvent.press(screen.getByTestId('snackbar-dismiss'))
  await waitFor(() => expect(screen.queryByText(/ya entró$/)).toBeNull())
})

test('news that nobody has read are there again after a restart, and no more once they were', async () => {
  await begin('r1')
  statuses.set('r1', 'APPROVED')
  const { unmount } = await open()
  expect(await told()).toBeOnTheScreen()
  await unmount()
  await act(() => snackbar.clear())

  const again = await open()
  expect(await told()).toBeOnTheScreen()
  await fireEvent.press(screen.getByTestId('snackbar-dismiss'))
  await act(settled)
  await again.unmount()
  await act(() => snackbar.clear())
  await open()
  await act(settled)
  expect(screen.queryByText(/ya entró$/)).toBeNull()
})

test('nothing is told before somebody has finished their login', async () => {
  await begin('r1')
  statuses.set('r1', 'APPROVED')
  await open(false)
  await act(settled)
  expect(server.requests).toHaveLength(0)
})

test('with nothing open a start asks for nothing', async () => {
  await open()
  await act(settled)
  expect(server.requests).toHaveLength(0)
})

test('what is confirmed while the app stays open is told too, and the questions come to an end', async () => {
  await begin('r1')
  jest.useFakeTimers()
  await open()
  await act(() => jest.advanceTimersByTimeAsync(60 * 60_000))
  const asked = server.requests.length
  expect(asked).toBeGreaterThan(1)
  expect(asked).toBeLessThan(10)

  statuses.set('r1', 'APPROVED')
  await act(async () => {
    await begin('r2')
    await jest.advanceTimersByTimeAsync(1000)
  })
  expect(screen.getByText(/^Tu pago .* ya entró$/)).toBeOnTheScreen()
})

test('whoever is back before the server is done hears of it within seconds', async () => {
  await begin('r1')
  jest.useFakeTimers()
  await open()
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(server.requests).not.toHaveLength(0)
  statuses.set('r1', 'APPROVED')
  await act(() => jest.advanceTimersByTimeAsync(4000))
  expect(screen.getByText(/^Tu pago .* ya entró$/)).toBeOnTheScreen()
})

test('whenever the credit has been read anew, it asks again', async () => {
  await begin('r1')
  const { store } = await open()
  await act(settled)
  statuses.set('r1', 'APPROVED')
  await act(async () => void store.dispatch({ type: 'lending/updateClientDataBulk', payload: { financialStatus: {} } }))
  expect(await told()).toBeOnTheScreen()
})
