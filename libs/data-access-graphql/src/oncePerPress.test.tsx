import { gql } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { QueryClient, QueryClientProvider, useMutation } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { createGqlClientInstance, oncePerPress, openIntentionsOf, request } from '.'

const server = fakeServer()
const Add = gql`mutation Add($id: String!) { add(id: $id) { id } }`
const gqlClient = createGqlClientInstance({
  provider: 'STANDARD',
  serverUri: Envs.BFF_GQL_URI,
  links: [new ErrorLink(({ operation, forward }) => forward(operation))],
})
const queryClient = new QueryClient({ defaultOptions: { mutations: { retry: 1, retryDelay: 0 } } })
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)

async function openProduct() {
  const { result } = await renderHook(
    () =>
      useMutation({
        mutationFn: oncePerPress((id: string, idempotencyKey) =>
          request(gqlClient, Add, { variables: { id }, idempotencyKey, failure: 'Error adding' }),
        ),
      }),
    { wrapper },
  )
  return () => act(() => result.current.mutateAsync('7').catch(({ name }) => name))
}
const sentKeys = () => server.requests.map(({ headers }) => headers['x-kuvo-idempotency-key'])

test('a press keeps its key, whoever repeats its request; the next one has another', async () => {
  server.graphql('Add', server.drop)
  const press = await openProduct()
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
  const press = await openProduct()
  expect(await press()).toBe('SessionOverError')
  // The link below has its own guard.
  expect(server.requests).toHaveLength(2)
})
