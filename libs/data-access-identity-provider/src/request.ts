/*
 * Runs one fetch under a deadline and brings its outcome into one of two shapes: a parsed record,
 * or an error whose message and code come from the provider's answer. Without an answer, both come
 * from `Auth0Errors` and the status stays absent.
 */
import { originOf } from '@kuvo/util-environment'
import { Auth0Errors } from './Auth0Errors'
import { IdentityProviderError } from './IdentityProviderError'

const TIMEOUT_MS = 30_000

/** Sends a JSON body to the provider and gives its answer; every failure is an `IdentityProviderError`. */
export async function post(domain: string, path: string, body: Record<string, unknown>, timeout = TIMEOUT_MS) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeout)
  try {
    const response = await fetch(`${originOf(domain)}${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
      body: JSON.stringify(body),
      credentials: 'omit',
      signal: controller.signal,
    })
    // Read before the status is checked, because a refusal explains itself in its body; the timer
    // still runs, so a stalled body times out too.
    const answer = parse(await response.text())
    if (response.ok) return answer
    // A 400 with only `error: 'invalid_grant'` gives that text as message and code; a 502 with an
    // HTML page gives "Status 502" and an empty code.
    throw new IdentityProviderError(
      text(answer.error_description) || text(answer.message) || text(answer.error) || `Status ${response.status}`,
      text(answer.error) || text(answer.code),
      response.status,
    )
  } catch (error) {
    // The refusal thrown above lands here as well; without this line it would turn into a network
    // failure and lose its status.
    if (error instanceof IdentityProviderError) throw error
    // Each platform words a lost connection in its own way.
    const failure = controller.signal.aborted ? Auth0Errors.TIMEOUT : Auth0Errors.NETWORK_FAILED
    throw new IdentityProviderError(failure, failure)
  } finally {
    clearTimeout(timer)
  }
}

const text = (value: unknown) => (typeof value === 'string' ? value : '')

function parse(body: string): Record<string, unknown> {
  // Text that isn't JSON, an empty body and a bare `null` all end as an empty record, so the
  // callers can read fields without a check.
  try {
    return JSON.parse(body) ?? {}
  } catch {
    return {}
  }
}
