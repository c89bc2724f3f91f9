type ReportableError = Error & { code?: string; status?: number }

/**
 * An error as it may be reported: message, status and code. The errors of HTTP clients also hold the request, with its
 * bearer, and the answer.
 */
export function reportable(error: unknown): ReportableError {
  if (!(error instanceof Error)) return new Error(typeof error === 'string' ? error : 'Unknown error')
  const { name, message, stack, code, status, response } = error as ReportableError & {
    response?: { status?: number }
  }
  return Object.assign(new Error(message), { name, stack, code, status: status ?? response?.status })
}
