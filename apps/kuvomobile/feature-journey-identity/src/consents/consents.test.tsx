/*
 * Checks, through the real provider and a fake server, that ticked consents go out in one request
 * per company and that a failed one is sent again later, for the same person only. Reader copies
 * the context value into a module variable on each render, so the test can call its functions from
 * outside.
 */
import { ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { authActions } from '@kuvo/feature-module-auth'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, screen } from '@testing-library/react-native'
import { renderJourney } from '../testing/renderJourney'
import { LegalConsentProvider, useLegalConsent } from './LegalConsentContext'

const server = fakeServer()
let consents: ReturnType<typeof useLegalConsent>

function Reader() {
  consents = useLegalConsent()
  return null
}
const Consents = () => (
  <LegalConsentProvider>
    <Reader />
  </LegalConsentProvider>
)

async function openAs(id: string) {
  const { store } = await renderJourney({ component: Consents })
  await act(() => store.dispatch(authActions.setUserData({ id })))
}

/**
 * Splice empties the server's list, so each expectation sees only the requests made since the one
 * before.
 */
const sent = () =>
  server.requests
    .splice(0)
    .map(({ headers, variables }) => [
      headers['x-legal-entity'],
      variables.input.legalConsents.map(({ type }: { type: string }) => type),
    ])

beforeAll(() => {
  ToggleAccessorFactory('STORAGE', { CF_CONSENT_SCREENS_RELEASE: 'on' })
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const later = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

test('each company gets its own consents, and what one can’t take is sent again until it does', async () => {
  server.graphql('RegisterLegalConsents', (_variables, { headers }) =>
    headers['x-legal-entity'] === 'SAS'
      ? { errors: [{ message: 'down' }] }
      : { registerLegalConsents: { success: true } },
  )
  await openAs('ana')
  // ADVERTISING is toggled twice and ends as false, so it must not be sent.
  await act(() => {
    consents.toggleConsent('DATA', 'SAS')
    consents.toggleConsent('ACCOUNT', 'CF')
    consents.toggleConsent('ADVERTISING', 'CF')
    consents.toggleConsent('ADVERTISING', 'CF')
  })
  await act(() => consents.storeConsents())
  await later(1)
  expect(sent()).toEqual([
    ['CF', ['ACCOUNT']],
    ['SAS', ['DATA']],
  ])
  // The first retry comes 5 seconds after the failure. CF has already succeeded, so only SAS is
  // sent again.
  await later(5)
  expect(sent()).toEqual([['SAS', ['DATA']]])
  await screen.unmount()
  // Drops the retry still waiting, so that what is sent from here on comes from the logins below.
  jest.clearAllTimers()

  // At the person's next login, and at nobody else's.
  server.graphql('RegisterLegalConsents', { registerLegalConsents: { success: true } })
  const logins = { luis: [], ana: [['SAS', ['DATA']]] }
  // Ana comes twice: her first login sends what was left, her second finds nothing.
  for (const [person, expected] of [...Object.entries(logins), ['ana', []] as const]) {
    await openAs(person)
    await act(() => consents.storeConsents())
    await later(1)
    expect(sent()).toEqual(expected)
    await screen.unmount()
  }
})
