import { delay, GraphQLRetryableError, retryWithTimeout } from '.'

jest.useFakeTimers()

const refusal = Object.assign(new Error('invalid_grant'), { status: 403 })
const busy = Object.assign(new Error('busy'), { status: 429 })
const exception = Object.assign(new Error('Error logging in'), { name: 'GraphQLException' })

test.each<[string, (() => Promise<string>)[], string, number]>([
  ['a passing failure', [fails(new GraphQLRetryableError('internal')), fails(busy), gives('ok')], 'ok', 3],
  ['a lasting failure', [fails(new TypeError('1')), fails(new TypeError('2')), fails(new TypeError('3'))], '3', 3],
  ['a refusal', [fails(refusal), gives('ok')], 'invalid_grant', 1],
  ['an answer with errors', [fails(exception), gives('ok')], 'Error logging in', 1],
  ['a silent server', [() => new Promise(() => {}), gives('ok')], 'ok', 2],
  ['a late answer', [() => delay(25).then(() => 'late'), () => new Promise(() => {})], 'late', 2],
])('%s', async (_, answers, expected, tries) => {
  const attempt = jest.fn()
  for (const answer of answers) attempt.mockImplementationOnce(answer)
  const outcome = retryWithTimeout(attempt, 3, 20, 1).catch((error) => error.message)
  await jest.advanceTimersByTimeAsync(100)
  expect(await outcome).toBe(expected)
  expect(attempt).toHaveBeenCalledTimes(tries)
})

function gives(value: string) {
  return async () => value
}
function fails(error: Error) {
  return async () => Promise.reject(error)
}
