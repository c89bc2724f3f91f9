import { gql, type TypedDocumentNode } from '@apollo/client'
import { Envs } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { createGqlClientInstance, isOutcomeUnknown, request } from '.'

const server = fakeServer()
const gqlClient = createGqlClientInstance({ provider: 'STANDARD', serverUri: Envs.BFF_GQL_URI })
const Pay: TypedDocumentNode<{ pay: { id: string }; rest: number | null }> = gql`mutation Pay { pay { id } rest }`

const pay = (options = {}) => request(gqlClient, Pay, { failure: 'Error paying', ...options })
const errors = (code?: string) => [{ message: 'no', ...(code && { extensions: { code } }) }]

test('headers say for whom, once, and what else', async () => {
  server.graphql('Pay', { pay: { id: '1' }, rest: 0 })
  const headers = { 'x-shop': '7' }
  await expect(pay({ legalEntity: 'CF', idempotencyKey: 'key', headers })).resolves.toMatchObject({ rest: 0 })
  expect(server.requests[0]?.headers).toMatchObject({
    'x-legal-entity': 'CF',
    'x-kuvo-idempotency-key': 'key',
    'x-shop': '7',
  })
})

test('an answer with errors beside its data is a failure, unless parts of it will do', async () => {
  server.graphql('Pay', { data: { pay: { id: '1' }, rest: null }, errors: errors('7') })
  await expect(pay()).rejects.toThrow('Error paying')
  await expect(pay({ partial: true })).resolves.toEqual({ pay: { id: '1' }, rest: null })
  const tell = jest.fn()
  await expect(pay({ partial: tell })).resolves.toEqual({ pay: { id: '1' }, rest: null })
  expect(tell).toHaveBeenCalledTimes(1)
  server.graphql('Pay', { data: { pay: null, rest: null }, errors: errors('7') })
  await expect(pay({ partial: true })).rejects.toThrow('Error paying')
})

test('an earlier answer will do where that is said, but not one that failed', async () => {
  const Trends: TypedDocumentNode<{ trends: string | null }> = gql`query Trends { trends }`
  const ask = () => request(gqlClient, Trends, { failure: 'No trends', mayBeCached: true })
  server.graphql('Trends', { data: { trends: null }, errors: errors() })
  await expect(ask()).rejects.toThrow('No trends')
  server.graphql('Trends', { trends: 'shoes' })
  await expect(ask()).resolves.toEqual({ trends: 'shoes' })
  await expect(ask()).resolves.toEqual({ trends: 'shoes' })
  expect(server.requests).toHaveLength(2)
})

test.each<[string, boolean, () => unknown]>([
  ['a refusal with its reason', false, () => ({ data: null, errors: errors('000-022') })],
  ['a refusal of the login', false, () => server.status(401, {})],
  ['a refusal beside what was done', true, () => ({ data: { pay: { id: '1' } }, errors: errors('000-022') })],
  ['an error without a reason', true, () => ({ errors: errors() })],
  ['a server that broke down', true, () => ({ errors: errors('INTERNAL_SERVER_ERROR') })],
  ['a gateway that gave up', true, () => server.status(504, {})],
  ['an answer without data', true, () => null],
  ['a lost connection', true, server.drop],
])('after %s, the outcome is unknown: %s', async (_, isUnknown, answer) => {
  server.graphql('Pay', answer)
  const error = await pay().catch((reason) => reason)
  expect(error).toBeInstanceOf(Error)
  expect(isOutcomeUnknown(error)).toBe(isUnknown)
})
