import { openIntentionsOf } from '@kuvo/data-access-graphql'
import { Place, renderScreen } from '@kuvo/render-screen'
import { useWasRefused } from '@kuvo/shared-feature-benefits'
import { fakeServer } from '@kuvo/util-fake-server'
import { createKuvoStackNavigator, OriginationsRoutes as Routes } from '@kuvo/util-navigation'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { use } from 'react'
import { Text } from 'react-native'
import { OriginationContext, OriginationProvider, OriginationsModuleHooks } from '..'
import { getNextStep, getStopPollingReason } from './polling'
import { routeOf } from './routeOf'

const server = fakeServer()

const at = (currentScreen: string, currentStep: string) => ({ journey: { currentScreen, currentStep } })

test.each([
  ['the first answer', undefined, at('A', 'a'), 'stage_a', 'A'],
  ['nothing new', at('A', 'a'), at('A', 'a'), undefined, null],
  ['a new step on the same screen', at('A', 'a'), at('A', 'b'), 'stage_b', null],
  ['a new screen for the same step', at('A', 'a'), at('B', 'a'), 'step_B', 'B'],
  ['an answer without a journey', undefined, {}, undefined, undefined],
])('%s', (_, before, latest, reason, nextStep) => {
  expect(getStopPollingReason(before, latest)).toBe(reason)
  expect(getNextStep(before, latest)).toBe(nextStep)
})

test.each([
  ['FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO', 'PRIVACY_POLICY_CO'],
  ['PrivacyPolicyCo', 'PRIVACY_POLICY_CO'],
  ['PreApprovalSummarySld', 'PRE_APPROVAL_SUMMARY_SLD'],
  ['RejectedCo', 'REJECTED_SCREEN'],
  ['LoanInformation', 'GENERAL_ERROR_SCREEN'],
  ['SomethingNew', 'GENERAL_ERROR_SCREEN'],
  ['FEATURE_JOURNEY_ORIGINATIONS', 'GENERAL_ERROR_SCREEN'],
])('the server’s %s is the screen %s', (name, route) => {
  expect(routeOf(name)).toBe(`FEATURE_MODULE_ORIGINATIONS_${route}`)
})

const Stack = createKuvoStackNavigator()

function Beginning() {
  const { createPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  const { isPollingActive, setIsPollingActive } = use(OriginationContext)
  return (
    <>
      <Text onPress={() => createPreapprovalMutation.mutate()}>Empezar</Text>
      <Text onPress={() => setIsPollingActive(true)}>{isPollingActive ? 'Esperando' : 'Tu turno'}</Text>
    </>
  )
}

const Journey = () => (
  <OriginationProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO} component={Beginning} />
      <Stack.Screen name={Routes.FEATURE_MODULE_ORIGINATIONS_DEVICE_INFORMATION_CO} component={Place} />
      <Stack.Screen name={Routes.FEATURE_MODULE_ORIGINATIONS_IDV} component={Place} />
      <Stack.Screen name={Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN} component={Place} />
      <Stack.Screen name={Routes.FEATURE_MODULE_ORIGINATIONS_REJECTED_SCREEN} component={Place} />
    </Stack.Navigator>
  </OriginationProvider>
)

/** What the server says at each question; the last word stands. */
function answerWith(...answers: ([screen: string, step: string, stage?: string] | { code: string })[]) {
  server.graphql('CreateApplication', { createApplication: { applicationId: 'a1', kuvoToken: 'secret' } })
  server.graphql('GetApplicationScreen', () => {
    const answer = (answers.length > 1 ? answers.shift() : answers[0]) ?? { code: '' }
    if ('code' in answer) return { errors: [{ message: 'No', extensions: answer }] }
    const [currentScreen, currentStep, stageName = currentStep] = answer
    const journey = { currentScreen, currentStep, stageName, lastEvent: '', lastEventTimestamp: '2026-01-01' }
    return { getApplicationScreen: { id: 'a1', status: '', journey, loan: null } }
  })
}

const questions = (name = 'GetApplicationScreen') =>
  server.requests.filter(({ operationName }) => operationName === name).length

const open = () => renderScreen(Journey, { route: Routes.FEATURE_JOURNEY_ORIGINATIONS })

/** Until the app has asked that often. */
async function hear(count: number) {
  for (let second = 0; questions() < count && second < 60; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
  await act(() => jest.advanceTimersByTimeAsync(100))
}

describe('the journey', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())
  const start = async () => fireEvent.press(screen.getByText('Empezar'))

  test('two presses begin one application, and its first answer leads on and ends the asking', async () => {
    answerWith(['Idv', 'photos'])
    const created = server.hold({ createApplication: { applicationId: 'a1', kuvoToken: 'secret' } })
    server.graphql('CreateApplication', created)
    const { place } = await open()
    await start()
    await start()
    void created.release()
    await hear(1)
    expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_IDV)
    expect(questions('CreateApplication')).toBe(1)
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(questions()).toBe(1)
  })

  test('while the server works the app goes on asking, and follows', async () => {
    const working = ['DeviceInformationCo', 'check', 'FRAUD_CHECK_CO'] as const
    answerWith([...working], [...working], ['Idv', 'photos'])
    const { place } = await open()
    await start()
    await hear(2)
    expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_DEVICE_INFORMATION_CO)
    await hear(3)
    expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_IDV)
  })

  test('a new step on the same screen is waited out, and then it is the person’s turn again', async () => {
    answerWith(['PrivacyPolicyCo', 'a'], ['PrivacyPolicyCo', 'b'])
    await open()
    await start()
    await hear(1)
    await fireEvent.press(screen.getByText('Tu turno'))
    await hear(3)
    expect(screen.getByText('Esperando')).toBeOnTheScreen()
    await act(() => jest.advanceTimersByTimeAsync(20_000))
    expect(screen.getByText('Tu turno')).toBeOnTheScreen()
  })

  test('photos may take a minute to look at', async () => {
    answerWith(['Idv', 'a'])
    await open()
    await start()
    await hear(1)
    await fireEvent.press(screen.getByText('Tu turno', { includeHiddenElements: true }))
    await act(() => jest.advanceTimersByTimeAsync(50_000))
    expect(screen.getByText('Esperando', { includeHiddenElements: true })).toBeOnTheScreen()
    await act(() => jest.advanceTimersByTimeAsync(20_000))
    expect(screen.getByText('Tu turno', { includeHiddenElements: true })).toBeOnTheScreen()
  })

  test('the server may need a moment; any other refusal opens the error page, once', async () => {
    answerWith({ code: '000-022' }, { code: '000-022' }, { code: 'INTERNAL' })
    const { place } = await open()
    await start()
    await hear(2)
    expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO)
    await hear(3)
    expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_GENERAL_ERROR_SCREEN)
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(questions()).toBe(3)
  })
})

test('whoever left finds their application at home until it has ended, and nobody forgets a no', async () => {
  answerWith(['Idv', 'photos'])
  const Home = () => {
    const hasLeftOne = OriginationsModuleHooks.useHasLeftApplication()
    const wasRefused = useWasRefused()
    return <Text>{`${hasLeftOne ? 'A medias' : 'Nada'}${wasRefused ? ', y un no' : ''}`}</Text>
  }
  const { navigation, place } = await renderScreen(Journey, {
    route: Routes.FEATURE_JOURNEY_ORIGINATIONS,
    others: { HOME: Home },
  })
  await fireEvent.press(screen.getByText('Empezar'))
  await waitFor(() => expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_IDV))
  await act(() => navigation.navigate('HOME'))
  expect(await screen.findByText('A medias')).toBeOnTheScreen()

  answerWith(['RejectedCo', 'no'])
  await act(() => navigation.navigate(Routes.FEATURE_JOURNEY_ORIGINATIONS))
  await fireEvent.press(await screen.findByText('Empezar'))
  await waitFor(() => expect(place()).toBe(Routes.FEATURE_MODULE_ORIGINATIONS_REJECTED_SCREEN))
  await act(() => navigation.navigate('HOME'))
  expect(await screen.findByText('Nada, y un no')).toBeOnTheScreen()
})

test('an answer that arrives after a logout leaves the next person no application', async () => {
  const created = server.hold({ createApplication: { applicationId: 'a1', kuvoToken: 'secret' } })
  server.graphql('CreateApplication', created)
  const Home = () => <Text>{OriginationsModuleHooks.useHasLeftApplication() ? 'A medias' : 'Nada'}</Text>
  const { navigation, store } = await renderScreen(Journey, {
    route: Routes.FEATURE_JOURNEY_ORIGINATIONS,
    others: { HOME: Home },
    reducers: { auth: (auth = { id: 'ana' }, { type }) => (type === 'luis' ? { id: 'luis' } : auth) },
  })
  await fireEvent.press(screen.getByText('Empezar'))
  await waitFor(() => expect(questions('CreateApplication')).toBe(1))
  await act(() => {
    openIntentionsOf('luis')
    store.dispatch({ type: 'luis' })
    navigation.navigate('HOME')
  })
  await act(created.release)
  expect(screen.getByText('Nada')).toBeOnTheScreen()
})
