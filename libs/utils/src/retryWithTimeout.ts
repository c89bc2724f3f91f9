import { delay, withTimeout } from './timing'

/** A GraphQL failure that may pass when it is tried again. */
export class GraphQLRetryableError extends Error {
  override name = 'GraphQLRetryableError'
}

/**
 * Tries up to `maxRetries` times, each for `timeout` ms with `waitTime` ms between them, and fails with the last error.
 * An answer that comes after its time still counts. A refusal isn't tried again: it would be the same.
 */
export function retryWithTimeout<Result>(
  attempt: () => Promise<Result>,
  maxRetries: number,
  timeout: number,
  waitTime: number,
) {
  return new Promise<Result>((resolve, reject) => {
    let isAnswered = false
    const tryInTurn = async () => {
      for (let tries = 1; !isAnswered; tries++) {
        const current = attempt().then((result) => {
          isAnswered = true
          resolve(result)
        })
        try {
          return await withTimeout(current, timeout)
        } catch (error) {
          if (tries >= maxRetries || isRefusal(error)) throw error
        }
        await delay(waitTime)
      }
    }
    tryInTurn().catch(reject)
  })
}

function isRefusal(error: unknown) {
  const { name, status } = (error ?? {}) as { name?: string; status?: number }
  const isClientError = status !== undefined && status >= 400 && status < 500
  return name === 'GraphQLException' || (isClientError && status !== 408 && status !== 429)
}
