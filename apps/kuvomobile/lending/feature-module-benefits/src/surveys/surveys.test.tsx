import { AppStorage } from '@kuvo/data-access-storage'
import { SprigProvider } from '@kuvo/data-access-surveys'
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { openLending } from '@kuvo/open-lending'
import { Button } from '@kuvo/ui-kit'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { challengeWith } from '../testing'
import { getSurveyEvent } from './getSurveyEvent'
import { useBenefitSurveyHandler } from './useBenefitSurveyHandler'

const server = fakeServer()
const event = 'APP.BENEFITS_SURVEY.CUPO_BOOST_CSAT'

function Detail() {
  const challenge = challengeWith()
  const { handleClose } = useBenefitSurveyHandler({ challenge, type: challenge.type })
  return <Button.Primary onPress={handleClose}>Cerrar el reto</Button.Primary>
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

/** Opens the page and leaves it; tells whether the person is gone. */
async function leaveDetail() {
  const { place } = await openLending(Detail, {})
  // Reads come back in their order: by then the page knows who was asked before.
  await act(async () => void (await AppStorage.getItem('any')))
  await press('Cerrar el reto')
  return () => place()?.name !== 'SCREEN'
}

function release(flag: 'on' | 'off') {
  const toggles = ToggleAccessorFactory('STORAGE', { ENABLE_BENEFITS_SURVEYS_RELEASE: flag }).useInstance()
  jest.spyOn(toggles, 'getToggleWithConfig').mockReturnValue([event])
}

beforeEach(async () => {
  AppStorage.setProvider('ASYNC_STORAGE')
  await AppStorage.clear()
  server.rest('POST', '/sinks/surveys', {})
  server.rest('GET', '/engagement/surveys', { state: 'READY' })
  SprigProvider({ userId: 'ana', sprigEnabledFn: () => [event] })
  release('on')
})

test.each([
  ['Ahora no', true, true],
  ['No preguntar más', true, false],
  ['Responder', false, false],
])('after “%s”', async (answer, leaves, isAskedAgain) => {
  const isGone = await leaveDetail()
  expect(isGone()).toBe(false)
  await press(answer)
  expect(isGone()).toBe(leaves)
  const told = () => server.requests.filter(({ body }) => body?.type === 'present')
  if (!leaves) await waitFor(() => expect(told()).toHaveLength(1))

  await screen.unmount()
  const isGoneAgain = await leaveDetail()
  expect(isGoneAgain()).toBe(!isAskedAgain)
})

test('without the release the page closes at once', async () => {
  release('off')
  const isGone = await leaveDetail()
  expect(isGone()).toBe(true)
})

test.each([
  [{ type: 'CREDIT_LINE_INCREASE', status: 'accomplished' }, 'CUPO_BOOST_NPS'],
  [{ type: 'fixed_discount', status: 'in_progress', goalType: 'PAY_IN_APP' }, 'PAY_IN_THE_APP_CSAT'],
  [
    { type: 'DYNAMIC_DISCOUNT', status: 'GRANTED', benefitGrantingStrategy: 'LUCKY_TRANSACTION' },
    'LUCKY_TRANSACTION_NPS',
  ],
  [{ type: 'unknown' }, undefined],
])('the survey about %j', (request, name) => {
  const found = getSurveyEvent({ status: '', benefitGrantingStrategy: '', goalType: '', ...request })
  expect(found).toBe(name && `APP.BENEFITS_SURVEY.${name}`)
})
