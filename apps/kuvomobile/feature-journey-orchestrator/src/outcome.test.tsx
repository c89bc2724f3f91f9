import { getOpenIntentions, openIntentionsOf } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { renderScreen } from '@kuvo/render-screen'
import { type OpenPurchase, OrchestratorContext, useMoneyStep } from '@kuvo/shared-feature-orchestrator-flow'
import { snackbar } from '@kuvo/ui-kit'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, screen, waitFor } from '@testing-library/react-native'
import { use } from 'react'
import { usePurchaseOutcome } from './usePurchaseOutcome'

const server = fakeServer()
beforeAll(() => AppStorage.setProvider('ASYNC_STORAGE'))

const SECOND_MS = 1000
const choiceAt = (moment: number) => ({
  getServerMessages: [
    {
      eventId: '2',
      processId: 'p1',
      timestamp: new Date(moment).toISOString(),
      payload: { metadata: { stepName: 'SELECT_PAYMENT_METHOD' }, payload: {} },
    },
  ],
})

const hooks: { money?: ReturnType<typeof useMoneyStep>; tell?: ReturnType<typeof usePurchaseOutcome> } = {}
function Home() {
  hooks.money = useMoneyStep()
  hooks.tell = usePurchaseOutcome()
  return null
}
const open = async () => (await getOpenIntentions()) as OpenPurchase[]
const look = async () => {
  for (const purchase of await open()) await act(async () => hooks.tell?.(purchase))
}
afterEach(() => act(() => snackbar.clear()))

test('a choice that never reached the server is told once no answer can come any more', async () => {
  await renderScreen(Home)
  const lost = async () => server.drop()
  await hooks.money?.sendOnce({ processId: 'p1', choice: 'BNPN_PSE' }, lost).catch(() => {})
  server.graphql('getServerMessages', choiceAt(Date.now() - 5 * SECOND_MS))
  await look()
  expect(await open()).toHaveLength(1)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 180 * SECOND_MS)
  await look()
  clock.mockRestore()
  expect(await open()).toEqual([])
  expect(screen.getByText(/Tu compra no se hizo/)).toBeOnTheScreen()
})

test('a payment that is still on its way isn’t called off, one that led back to the choice is', async () => {
  await renderScreen(Home)
  const answer = Promise.withResolvers<void>()
  const sent = hooks.money?.sendOnce({ processId: 'p1', choice: 'BNPN_PSE' }, () => answer.promise)
  await waitFor(async () => expect(await open()).toHaveLength(1))
  server.graphql('getServerMessages', choiceAt(Date.now() - 5 * SECOND_MS))
  await look()
  expect(await open()).toHaveLength(1)

  answer.resolve()
  await sent
  server.graphql('getServerMessages', choiceAt(Date.now() + 5 * SECOND_MS))
  await look()
  expect(await open()).toEqual([])
  expect(screen.getByText(/Tu compra no se hizo/)).toBeOnTheScreen()
})

test('whoever paid at a till reads nothing of a cart, also after a restart', async () => {
  const AtTill = () => (
    <OrchestratorContext value={{ ...use(OrchestratorContext), initialStepPayload: { qrTransactionId: 't1' } }}>
      <Home />
    </OrchestratorContext>
  )
  const { unmount } = await renderScreen(AtTill)
  await hooks.money?.sendOnce({ processId: 'p1', choice: 'BNPN_PSE' }, async () => undefined)
  await unmount()
  await renderScreen(Home)
  server.graphql('getServerMessages', choiceAt(Date.now() + 5 * SECOND_MS))
  await look()
  expect(screen.getByText(/Tu pago en la tienda no se hizo/)).toBeOnTheScreen()
  expect(screen.queryByText(/carrito/)).toBeNull()
})

test('an answer that comes after the logout waits for its person, and tells the next one nothing', async () => {
  openIntentionsOf('ana')
  await renderScreen(Home)
  await hooks.money?.sendOnce({ processId: 'p1', choice: 'BNPN_PSE' }, async () => undefined)
  const answer = server.hold(choiceAt(Date.now() + 5 * SECOND_MS))
  server.graphql('getServerMessages', answer)
  const [purchase] = await open()
  const looking = hooks.tell?.(purchase as OpenPurchase)
  openIntentionsOf('luis')
  await act(answer.release)
  await looking
  expect(screen.queryByText(/Tu compra no se hizo/)).toBeNull()
  openIntentionsOf('ana')
  expect(await open()).toHaveLength(1)
})
