import { redact } from '@kuvo/util-redaction'

export type RecordedRequest = { headers?: Record<string, string>; body?: unknown; [detail: string]: unknown }

/**
 * Cleans a request (or its answer) as the recording will store it; the one on the network is another object.
 * Only JSON can be searched for secrets, so any other body stays out of the recording.
 */
export function requestSanitizer<Recorded extends RecordedRequest>(request: Recorded): Recorded {
  if (request.headers) request.headers = blankSecretHeaders(request.headers)
  request.body = typeof request.body === 'string' ? cleanBody(request.body) : undefined
  return request
}

function blankSecretHeaders(headers: Record<string, string>) {
  const redacted = redact(headers) as Record<string, string>
  return Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, redacted[name] === value ? value : '']),
  )
}

/** A payment key is somebody's phone number, e-mail or national id, under names that tell nothing of it. */
const isAboutPaymentKeys = (body: string) => body.includes('BreB')

function cleanBody(body: string) {
  if (isAboutPaymentKeys(body)) return undefined
  try {
    return JSON.stringify(redact(JSON.parse(body))).replaceAll('[redacted]', '***')
  } catch (error) {
    // The error's message quotes the body.
    console.error('Failed to parse request body for sanitization', (error as Error).name)
    return undefined
  }
}
