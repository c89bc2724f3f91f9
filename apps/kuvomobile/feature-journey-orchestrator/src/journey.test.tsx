import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { FeatureJourneyCheckoutRoutes } from '@kuvo/util-navigation'
import { act, screen, waitFor } from '@testing-library/react-native'
import { NonExistingError, OrchestratorMainWithProvider } from './screens'

const server = fakeServer()
server.rest('GET', /\/sse\//, () => server.status(503))

const { FEATURE_JOURNEY_CHECKOUT_NON_EXISTING_ERROR } = FeatureJourneyCheckoutRoutes
const others = {
  BEFORE: () => null,
  [FEATURE_JOURNEY_CHECKOUT_NON_EXISTING_ERROR]: NonExistingError,
}

const message = (eventId: string, stepName: string, statusReason?: string) => ({
  eventId,
  processId: 'p1',
  payload: {
    metadata: { stepName, status: 'PROCESSING', statusReason },
    payload: { applicationId: 'a1', flowStepMetadata: { status: 'PROCESSING', statusReason } },
  },
})

test('the server’s latest message says what shows, whatever step the app wanted to begin with', async () => {
  server.graphql('getServerMessages', {
    getServerMessages: [
      message('9', 'RETRIEVE_DEVICE_CONTEXT'),
      message('10', 'CHECKOUT_CLOSED', 'checkout-closed-timeout'),
    ],
  })
  await renderScreen(OrchestratorMainWithProvider, {
    others,
    params: { processId: 'p1', initialStepKey: 'RETRIEVE_DEVICE_CONTEXT' },
  })
  expect(await screen.findByText('Se acabó el tiempo')).toBeOnTheScreen()
})

test('what was refused is never shown as approved', async () => {
  const refused = { status: 'REJECTED', statusReason: 'credit-check-rejected' }
  const payload = {
    metadata: { stepName: 'APPLICATION_APPROVED', ...refused },
    payload: { requestedAmount: 90_000, flowStepMetadata: refused },
  }
  server.graphql('getServerMessages', { getServerMessages: [{ eventId: '1', processId: 'p1', payload }] })
  await renderScreen(OrchestratorMainWithProvider, { others, params: { processId: 'p1' } })
  expect(await screen.findByText('Esta vez no podemos darte el crédito')).toBeOnTheScreen()
  expect(screen.queryByText('Listo, ya es tuyo')).toBeNull()
})

test('a process that nobody knows says so, and nothing of it', async () => {
  server.graphql('getServerMessages', { getServerMessages: [] })
  const { place } = await renderScreen(OrchestratorMainWithProvider, { others, params: { processId: 'p1' } })
  expect(await screen.findByText('No encontramos esta compra')).toBeOnTheScreen()
  expect(place()).toBe(FEATURE_JOURNEY_CHECKOUT_NON_EXISTING_ERROR)
})

test('whoever returns from a check of their identity isn’t sent into it again', async () => {
  server.graphql('getServerMessages', { getServerMessages: [message('1', 'IDV_STARTED')] })
  const began = jest.fn()
  const Check = () => {
    began()
    return null
  }
  const { navigation } = await renderScreen(OrchestratorMainWithProvider, {
    others: { ...others, FEATURE_MODULE_IDENTITY_VERIFICATION: Check },
    params: { processId: 'p1' },
  })
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FEATURE_MODULE_IDENTITY_VERIFICATION'))
  began.mockClear()
  await act(() => navigation.navigate('SCREEN'))
  expect(await screen.findByRole('button', { name: 'Seguir con la verificación' })).toBeOnTheScreen()
  expect(began).not.toHaveBeenCalled()
})
