/*
 * Tests both preference pages against a fake server, from the press on a switch to what the page
 * shows once the service has answered. `optStatus` and `email` play the part of what the service
 * has stored: the read handlers return them, and some write handlers change them. The cases cover
 * accepted, refused, lost and late answers, as well as choices that don't exist or couldn't be
 * read.
 */
import { renderScreen } from '@kuvo/render-screen'
import { fakeServer } from '@kuvo/util-fake-server'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { CommunicationPreferences } from './CommunicationPreferences'
import { CommunicationPreferencesCF } from './CommunicationPreferencesCF'

const server = fakeServer()
let optStatus = 'OPT_IN'
let email = 'subscribed'

// The variables outlive a test, so they are set back here, along with the read handlers that some
// tests replace.
beforeEach(() => {
  optStatus = 'OPT_IN'
  email = 'subscribed'
  server.graphql('GetMarketingPreferences', () => ({ getClient: { marketingPreferences: { optStatus } } }))
  server.rest('GET', '/engagement/subscriptions', () => ({ email }))
})

const choice = (name: string) => screen.findByRole('switch', { name })
const failure = 'No pudimos cambiarlo. Intenta de nuevo.'

test.each([[CommunicationPreferences], [CommunicationPreferencesCF]])(
  'a choice is sent, and holds as the service keeps it',
  async (Screen) => {
    // Storing the choice matters: the page reads again after each change, and a handler that only
    // answered would let the old value come back.
    server.graphql('UpdateMarketingPreference', ({ updateMarketingPreferencesInput }) => {
      optStatus = updateMarketingPreferencesInput.optStatus
      return { updateMarketingPreferences: { optStatus } }
    })
    await renderScreen(Screen)
    expect(await choice('Ofertas y novedades')).toBeChecked()
    await fireEvent.press(await choice('Ofertas y novedades'))
    await act(server.settled)
    expect(await choice('Ofertas y novedades')).not.toBeChecked()
    expect(optStatus).toBe('OPT_OUT')
  },
)

test('a refused choice goes back and says so', async () => {
  server.graphql('UpdateMarketingPreference', { errors: [{ message: 'Not now' }] })
  server.rest('POST', '/sinks/engagement', server.status(503))
  await renderScreen(CommunicationPreferences)
  // The failures add up, since the first row keeps its message: one text after the offers, two
  // after the e-mails. Waiting for the text comes before checking the switch, which shows the
  // wanted value as long as the change is under way.
  for (const name of ['Ofertas y novedades', 'Correos']) {
    await fireEvent.press(await choice(name))
    await waitFor(() => expect(screen.getAllByText(failure)).toHaveLength(name === 'Correos' ? 2 : 1))
    expect(await choice(name)).toBeChecked()
  }
})

test('a change whose answer was lost shows what became of it', async () => {
  // The change is stored before the answer is dropped. The mutation fails, but the read that
  // follows finds the wanted value, so no error is shown.
  server.rest('POST', '/sinks/engagement', ({ body }) => {
    if (body.set === 'emailSubscription') email = body.value
    return server.drop()
  })
  await renderScreen(CommunicationPreferences)
  await fireEvent.press(await choice('Correos'))
  await act(server.settled)
  expect(await choice('Correos')).not.toBeChecked()
  expect(screen.queryByText(failure)).toBeNull()
})

test('a change that was taken stays, also when it can’t be read again', async () => {
  server.graphql('UpdateMarketingPreference', { updateMarketingPreferences: { optStatus: 'OPT_OUT' } })
  await renderScreen(CommunicationPreferences)
  const offers = await choice('Ofertas y novedades')
  // Replaced only after the first read has succeeded, so it is the read after the change that
  // fails. The accepted value was already written to the cache and stays there.
  server.graphql('GetMarketingPreferences', server.drop)
  await fireEvent.press(offers)
  await act(server.settled)
  expect(await choice('Ofertas y novedades')).not.toBeChecked()
})

test('an answer that comes after a logout leaves nothing for the next person', async () => {
  const answer = server.hold({ updateMarketingPreferences: { optStatus: 'OPT_OUT' } })
  server.graphql('UpdateMarketingPreference', answer)
  const { queryClient, unmount } = await renderScreen(CommunicationPreferences)
  await fireEvent.press(await choice('Ofertas y novedades'))
  await unmount()
  // The cache has to be emptied before the answer is released: the late success then finds no
  // entry and must not create one.
  queryClient.clear()
  await act(answer.release)
  expect(queryClient.getQueryCache().getAll()).toEqual([])
})

test('what nobody keeps for this person is not offered', async () => {
  server.graphql('GetMarketingPreferences', { getClient: null })
  await renderScreen(CommunicationPreferences)
  // Rows appear only when both reads have ended, so seeing this one first proves that the missing
  // offers aren't merely still loading.
  expect(await choice('Correos')).toBeOnTheScreen()
  expect(screen.queryByText('Ofertas y novedades')).toBeNull()
})

test('what couldn’t be read can be asked for again, and the rest be changed', async () => {
  server.graphql('GetMarketingPreferences', server.drop)
  await renderScreen(CommunicationPreferences)
  expect(await choice('Correos')).toBeOnTheScreen()
  // The working handler is set before the press, since the button sends the read again at once.
  server.graphql('GetMarketingPreferences', { getClient: { marketingPreferences: { optStatus } } })
  await fireEvent.press(screen.getByRole('button', { name: 'Intentar de nuevo' }))
  expect(await choice('Ofertas y novedades')).toBeChecked()
})
