/*
 * Runs the registration against a fake server, with a real client and real storage but a fixed
 * installation id. It checks when the "sent" flag is stored and how a server error reaches the
 * caller.
 */
import { createGqlClientInstance, GqlClientProvider } from '@kuvo/data-access-graphql'
import { AppStorage } from '@kuvo/data-access-storage'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { AppsFlyerService } from './AppsFlyerService'
import { HasSentToAppsFlyerSession, RegisterAppsflyerSession, registerAttributionOnce } from './attributionSession'

const server = fakeServer()
const gqlClient = createGqlClientInstance({ provider: GqlClientProvider.STANDARD, serverUri: Envs.BFF_GQL_URI })

// The id must not be empty, or `registerAttributionOnce` would return before sending a request.
jest.spyOn(AppsFlyerService, 'getUid').mockResolvedValue('1700-42')
beforeEach(() => AppStorage.setProvider('ASYNC_STORAGE'))

test('an installation is registered until the server has really taken it, and then never again', async () => {
  // Two answers that arrive without an error yet confirm nothing: no payload at all, and an
  // explicit refusal. Neither may set the flag.
  for (const answer of [{ registerAppsflyerSession: null }, { registerAppsflyerSession: { success: false } }]) {
    server.graphql('RegisterAppsflyerSession', answer)
    await registerAttributionOnce(gqlClient)
    expect(await HasSentToAppsFlyerSession()).toBe(false)
  }
  server.graphql('RegisterAppsflyerSession', { registerAppsflyerSession: { success: true } })
  await registerAttributionOnce(gqlClient)
  await registerAttributionOnce(gqlClient)
  expect(await HasSentToAppsFlyerSession()).toBe(true)
  // Two unconfirmed attempts and one success make three; the fourth call stops at the stored flag.
  expect(server.requests).toHaveLength(3)
})

test('a refusal reaches the caller under one message', async () => {
  server.graphql('RegisterAppsflyerSession', { errors: [{ message: 'Nope' }] })
  const registering = RegisterAppsflyerSession({ gqlClient, attributionProviderId: '1' })
  await expect(registering).rejects.toThrow('Error registering AppsFlyer session')
})
