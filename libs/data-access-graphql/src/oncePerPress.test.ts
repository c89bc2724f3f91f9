import { gql } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { MutationObserver, QueryClient } from '@tanstack/react-query'
import { createGqlClientInstance, oncePerPress, openIntentionsOf, request } from '.'

const server = fakeServer()
const Add = gql`mutation Add($id: String!) { add(id: $id) { id } }`
const gqlClient = createGqlClientInstance({
  provider: 'STANDARD',
  serverUri: Envs.BFF_GQL_URI,
  links: [new ErrorLink(({ operation, forward }) => forward(operation))],
})
const queryClient = new QueryClient({ defaultOptions: { mutations: { retry: 1, retryDelay: 0 } } })
const adding = new MutationObserver(queryClient, {
  mutationFn: oncePerPress((id: string, idempotencyKey) =>
    request(gqlClient, Add, { variables: { id }, idempotencyKey, failure: 'Error adding' }),
  ),
})
const press = () => adding.mutate('7').catch(({ name }) => name)
const sentKeys = () => server.requests.map(({ headers }) => headers['x-kuvo-idempotency-key'])

test('a press keeps its key, whoever repeats its request; the next one has another', async () => {
  server.graphql('Add', server.drop)
  await press()
  const [first, ...repeated] = sentKeys()
  expect(first).toMatch(/^[\da-f-]{36}$/)
  expect(repeated).toEqual([first, first, first])

  server.graphql('Add', { add: { id: '7' } })
  await press()
  expect(sentKeys()).toHaveLength(5)
  expect(sentKeys().at(-1)).not.toBe(first)
})

test('a press isn’t repeated in the next person’s name', async () => {
  server.graphql('Add', () => {
    openIntentionsOf('luis')
    return server.status(503, {})
  })
  expect(await press()).toBe('SessionOverError')
  // The link below has its own guard.
  expect(server.requests).toHaveLength(2)
})
