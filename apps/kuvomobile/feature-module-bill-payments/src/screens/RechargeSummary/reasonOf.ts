import { failureOf, getGraphQLErrors, isGraphQLException } from '@kuvo/data-access-graphql'

/** What the server says when it pays for nothing, and under which word the texts explain it. */
const reasons = new Map<unknown, string>([
  ['INVALID_PHONE_NUMBER', 'number'],
  ['INVALID_AMOUNT', 'amount'],
  ['INSUFFICIENT_CREDIT', 'credit'],
  ['CREDIT_LINE_UNAVAILABLE', 'line'],
])

export function reasonOf(error: unknown) {
  const failure = failureOf(error)
  if (failure !== 'refused' || !isGraphQLException(error)) return failure
  const codes = getGraphQLErrors(error.result).map(({ extensions }) => extensions?.code)
  return codes.map((code) => reasons.get(code)).find(Boolean) ?? failure
}
