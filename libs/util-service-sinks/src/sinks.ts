import { Installation } from '@kuvo/util-environment'
import { withTimeout } from '@kuvo/utils'

/** A phone by itself may wait for an answer for ever. */
export const LONGEST_WAIT_MS = 15_000

/** Services that exist only as phone libraries, plus those whose library takes an address. */
export type OutsideService =
  'session-recording' | 'attribution' | 'engagement' | 'surveys' | 'push' | 'analytics' | 'performance'

/** Where a service's records go, or nothing in an installation that has no sinks. */
export function serviceAddress(service: OutsideService): string | undefined {
  return Installation.SANDBOX_URL ? `${Installation.SANDBOX_URL}/sinks/${service}` : undefined
}

/** An outside service that is down is nobody's error: tells whether the record arrived and never fails. */
export async function sendToService(service: OutsideService, record: Record<string, unknown>): Promise<boolean> {
  const address = serviceAddress(service)
  if (!address) return false
  try {
    const sending = fetch(address, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(record),
    })
    return (await withTimeout(sending, LONGEST_WAIT_MS)).ok
  } catch {
    return false
  }
}

/** What a service has for this installation (cards, updates …); nothing where there are no sinks or no answer. */
export async function askService<Answer>(
  path: string,
  query: Record<string, string> = {},
): Promise<Answer | undefined> {
  if (!Installation.SANDBOX_URL) return undefined
  return withTimeout(read<Answer>(`${path}?${new URLSearchParams(query)}`), LONGEST_WAIT_MS)
}

async function read<Answer>(path: string) {
  const response = await fetch(`${Installation.SANDBOX_URL}/${path}`)
  if (response.status === 404) return undefined
  if (!response.ok) throw new Error(`${path} answered ${response.status}`)
  return (await response.json()) as Answer
}
