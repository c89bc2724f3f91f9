import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { GraphQLException, handleGraphQLErrors, handleGraphQLErrorsWithMapping, isGraphQLException } from '.'

const errors = [{ message: 'B' }, { message: 'A' }]
const data = { id: 1 }

test.each([
  ['without errors', { data }, data],
  ['with an empty list of errors', { data, errors: [] }, data],
  ['without data', {}, undefined],
  ['that never came', undefined, undefined],
])('an outcome %s gives its data', (_, outcome, expected) => {
  expect(handleGraphQLErrors(outcome, 'Error loading')).toEqual(expected)
})

test.each([
  ['a plain execution result', { data, errors }],
  ['an answer of the client', { data, error: new CombinedGraphQLErrors({ data, errors }) }],
])('%s with errors becomes one exception that keeps all of it', (_, outcome) => {
  const thrown = failureOf(() => handleGraphQLErrors(outcome, 'Error loading'))
  expect(isGraphQLException(thrown)).toBe(true)
  expect(thrown).toMatchObject({ name: 'GraphQLException', message: 'Error loading', result: { data, errors } })
})

test('the first server message with an entry decides', () => {
  const mapping = { A: new Error('mapped A'), B: new Error('mapped B') }
  expect(failureOf(() => handleGraphQLErrorsWithMapping({ errors }, mapping, 'Error'))).toBe(mapping.B)
  const inherited = { errors: [{ message: 'toString' }] }
  expect(failureOf(() => handleGraphQLErrorsWithMapping(inherited, mapping, 'Error'))).toBeInstanceOf(GraphQLException)
})

test('a request without an answer doesn’t pass for an empty answer', () => {
  const error = new TypeError('Network request failed')
  expect(failureOf(() => handleGraphQLErrors({ data: undefined, error }, 'Error loading'))).toBe(error)
})

function failureOf(action: () => unknown) {
  try {
    action()
  } catch (error) {
    return error
  }
  throw new Error('Nothing was thrown')
}
