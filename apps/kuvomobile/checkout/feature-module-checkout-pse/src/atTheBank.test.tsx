import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { PseWebViewScreen } from './PseWebViewScreen'

const server = fakeServer()
let arrive: (address: string) => void
jest.mock('@kuvo/ui-components', () => ({
  ...jest.requireActual('@kuvo/ui-components'),
  EmbeddedPage: ({ onArrive }: { onArrive: typeof arrive }) => {
    arrive = onArrive
    return null
  },
}))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const bank = 'https://banco.test/pse/applications/a1'
const answer = (status: string) =>
  server.graphql('getCheckoutApplicationStatus', {
    getCheckoutApplicationStatus: { id: 'a1', status, journey: null },
  })
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const open = () => renderScreen(PseWebViewScreen, { params: { paymentUrl: `${bank}?kuvo_token=t` } })

test('whoever gets on at the bank keeps being asked for, whoever has gone away isn’t', async () => {
  answer('PENDING')
  await open()
  const questionsIn = async (minutes: number) => {
    const before = server.requests.length
    await pass(60 * minutes)
    return server.requests.length - before
  }
  await questionsIn(14)
  await act(() => arrive(`${bank}/confirmation`))
  expect(await questionsIn(14)).toBeGreaterThanOrEqual(40)
  await questionsIn(2)
  expect(await questionsIn(10)).toBe(0)
})

test('whoever has left the bank can go elsewhere after a moment, and still learns that it has approved', async () => {
  answer('PENDING')
  await open()
  await fireEvent.press(screen.getByRole('button', { name: 'Volver' }))
  await pass(6)
  expect(screen.getByRole('button', { name: 'Ir al inicio' })).toBeOnTheScreen()
  answer('APPROVED')
  await pass(2)
  expect(screen.getByText('Tu banco aprobó el pago')).toBeOnTheScreen()
})

test('whoever waits on that page for a slow bank learns how it ended', async () => {
  answer('PENDING')
  await open()
  await fireEvent.press(screen.getByRole('button', { name: 'Volver' }))
  await pass(120)
  answer('APPROVED')
  await pass(20)
  expect(screen.getByText('Tu banco aprobó el pago')).toBeOnTheScreen()
})
