import { identityVerificationStore, setIdentityVerification } from '@kuvo/feature-identity-verification'
import { depositsStore } from '@kuvo/feature-module-account-information'
import { appAround, Place, renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { createKuvoStackNavigator } from '@kuvo/util-navigation'
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { CardsManagementHooks, useCardManagementNavigator } from '.'

const server = fakeServer()
const sent = (name: string) => server.requests.filter(({ operationName }) => operationName === name)
const card = { cardId: 'c1', providerCardId: 'p1', cardLastFour: '4821', cardBrand: 'MASTERCARD' }
const details = (cardStatus: string) => ({
  getCardDetails: { ...card, cardStatus, cardType: 'PHYSICAL', cardProductType: 'DEBIT', shipment: null },
})

const Stack = createKuvoStackNavigator()
const Journey = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="FEATURE_MODULE_DEPOSITS_ACCOUNT" component={Place} />
    {useCardManagementNavigator(Stack)()}
  </Stack.Navigator>
)
const VERIFICATION = 'FEATURE_MODULE_IDENTITY_VERIFICATION'

async function openCard() {
  server.graphql('getCardDetails', details('FROZEN'))
  server.graphql('getCardCreationOptions', { getCardCreationOptions: { cards: [], note: null } })
  const app = await renderScreen(Journey, {
    reducers: { deposits: depositsStore, identityVerification: identityVerificationStore },
    state: { deposits: { accountId: 'savings', cardId: 'c1' } },
    others: { BEFORE: Place, [VERIFICATION]: Place },
  })
  await act(() => app.navigation.navigate('FEATURE_MODULE_DEPOSITS_CARD_DETAILS'))
  await fireEvent.press(await screen.findByRole('button', { name: 'Descongelar' }))
  return app
}
const steps = (...types: string[]) => ({
  getAccountProcessValidationSteps: { steps: types.map((type) => ({ type, description: null })) },
})

test.each([
  ['no answer', { errors: [{ message: 'down' }] }],
  ['no steps', steps()],
  ['a step that came after this app', steps('SOFT', 'PALM')],
])('with %s nobody is checked, and nothing opens', async (_, answer) => {
  server.graphql('getAccountProcessValidationSteps', answer)
  const { place } = await openCard()
  await screen.findByText('No podemos confirmar que eres tú')
  await fireEvent.press(screen.getByRole('button', { name: 'Volver a mi tarjeta' }))
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_CARD_DETAILS'))
})

test('a check that was given up opens nothing; a passed one does, and leaves no gate behind', async () => {
  server.graphql('getAccountProcessValidationSteps', steps('SOFT'))
  const { navigation, place, store } = await openCard()
  await waitFor(() => expect(place()).toBe(VERIFICATION))
  await act(() => navigation.goBack())
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_CARD_DETAILS'))

  await fireEvent.press(await screen.findByRole('button', { name: 'Descongelar' }))
  await waitFor(() => expect(place()).toBe(VERIFICATION))
  await act(() => void store.dispatch(setIdentityVerification({ identityVerificationId: 'passed' })))
  await act(() => navigation.goBack())
  await waitFor(() => expect(place()).toBe('FEATURE_MODULE_DEPOSITS_CARD_UNFREEZE_CONFIRMATION'))
  await act(() => navigation.goBack())
  expect(place()).toBe('FEATURE_MODULE_DEPOSITS_CARD_DETAILS')
})

const list = (...ids: string[]) => ({
  getAccountCards: {
    physical: [],
    virtual: ids.map((cardId) => ({ ...card, cardId, cardType: 'VIRTUAL', cardStatus: 'ACTIVE' })),
    limitNote: null,
  },
})

test('a card whose request got no answer is found, and no second one is asked for', async () => {
  server.graphql('getAccountCards', list('old'))
  server.graphql('createCard', server.drop)
  server.graphql('getCardDetails', details('ACTIVE'))
  const { wrapper } = appAround()
  const { result } = await renderHook(CardsManagementHooks.useCreateCardWithStatusPolling, { wrapper })
  const ask = () => result.current.mutateAsync({ accountId: 'savings', cardType: 'VIRTUAL' as never })
  await act(async () => void (await ask().catch(() => undefined)))
  await waitFor(() => expect(result.current.isError).toBe(true))

  const requests = sent('createCard').length
  server.graphql('getAccountCards', list('old', 'new'))
  await act(async () => void (await ask()))
  expect(sent('createCard')).toHaveLength(requests)
  expect(sent('getCardDetails')[0]?.variables.input.cardId).toBe('new')
})
