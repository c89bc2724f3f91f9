import { Installation } from '@kuvo/util-environment'
import type { Record, RecorderOptions } from './types'

const LONGEST_BODY = 100_000

/** Copies the app's requests and their answers into the recording, after the sanitisers went over the copies. */
export function recordRequests(record: Record, { requestSanitizer, responseSanitizer }: RecorderOptions['network']) {
  const send = globalThis.fetch
  globalThis.fetch = async (input, init) => {
    const given = input instanceof Request ? input : undefined
    const url = given?.url ?? String(input)
    if (url.startsWith(`${Installation.SANDBOX_URL}/sinks/`)) return send(input, init)

    const startedAt = Date.now()
    const note = (outcome: { status: number; body?: string } | { failure: unknown }) => {
      try {
        const headers = Object.fromEntries(new Headers(init?.headers ?? given?.headers).entries())
        record({
          type: 'request',
          // A query may hold what a body may: names, codes, tokens.
          url: url.replace(/[?#].*$/, ''),
          method: init?.method ?? given?.method ?? 'GET',
          request: requestSanitizer({ headers, body: init?.body }),
          milliseconds: Date.now() - startedAt,
          ...('status' in outcome
            ? { status: outcome.status, response: responseSanitizer({ body: outcome.body }) }
            : { failure: String(outcome.failure) }),
        })
      } catch {
        // What can't be cleaned isn't recorded.
      }
    }

    try {
      const response = await send(input, init)
      jsonOf(response).then((body) => note({ status: response.status, body }))
      return response
    } catch (error) {
      note({ failure: error })
      throw error
    }
  }
}

async function jsonOf(response: Response) {
  if (!response.headers.get('content-type')?.includes('json')) return undefined
  try {
    const body = await response.clone().text()
    return body.length <= LONGEST_BODY ? body : undefined
  } catch {
    return undefined
  }
}
