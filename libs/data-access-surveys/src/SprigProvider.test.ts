/*
 * Drives the survey provider against a fake server and compares the messages it posts. The
 * provider's state lives in its module and outlasts a test, so each test ends with a logout;
 * without it the next test's options would not configure the service again.
 */
import { fakeServer } from '@kuvo/util-fake-server'
import { restoreSurveys, SPRIG_EVENTS, SprigProvider, suppressSurveys } from '.'

const server = fakeServer()
const { CONSUMER_NPS } = SPRIG_EVENTS
let state = 'NO_SURVEY'

beforeEach(() => {
  server.rest('POST', '/sinks/surveys', {})
  server.rest('GET', '/engagement/surveys', () => ({ state }))
})
afterEach(() => SprigProvider().userLogout())

/**
 * Leaves out the GET that asks for the survey's state and shortens a post to a text such as 'track
 * ana'.
 */
const told = () =>
  server.requests.filter(({ method }) => method === 'POST').map(({ body }) => `${body.type} ${body.userId}`)

test('lets through what is enabled at that moment, and presents a survey that is ready', async () => {
  let enabled: unknown = []
  const { trackEvent } = SprigProvider({ userId: 'ana', sprigEnabledFn: () => enabled })
  await trackEvent(CONSUMER_NPS)
  // Anything but an array counts as an empty list, so this event is dropped without a message.
  enabled = undefined
  await trackEvent(CONSUMER_NPS)
  enabled = [CONSUMER_NPS]
  suppressSurveys()
  await trackEvent(CONSUMER_NPS)
  expect(told()).toEqual(['configure ana'])

  restoreSurveys()
  await trackEvent(CONSUMER_NPS)
  state = 'READY'
  await trackEvent(CONSUMER_NPS)
  expect(told()).toEqual(['configure ana', 'track ana', 'track ana', 'present ana'])
})

test('configures once per user: a new user counts after the logout', async () => {
  const sprigEnabledFn = () => [CONSUMER_NPS]
  SprigProvider({ userId: 'ana', sprigEnabledFn })
  const { trackEvent, userLogout } = SprigProvider({ userId: 'luis', sprigEnabledFn })
  // The second call replaced the stored options, but the service was still configured for ana: the
  // logout names ana, and the next event configures luis.
  userLogout()
  state = 'DISABLED'
  await trackEvent(CONSUMER_NPS)
  expect(told()).toEqual(['configure ana', 'logout ana', 'configure luis', 'track luis'])
})

test('a survey service that is down fails nobody', async () => {
  server.rest('GET', '/engagement/surveys', server.drop)
  const { trackEvent } = SprigProvider({ userId: 'ana', sprigEnabledFn: () => [CONSUMER_NPS] })
  await expect(trackEvent(CONSUMER_NPS)).resolves.toBeUndefined()
})
