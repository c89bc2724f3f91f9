/** One JSON object as the gateway sends it. Only its `eventId` means something here. */
export type SSEMessage = { eventId?: string | number } & Record<string, unknown>

/**
 * Failures come back as values, so a caller needs no `try` around the parser.
 */
export type ParsedMessage =
  { type: 'message'; data: SSEMessage } | { type: 'error'; data: SSEMessage } | { type: 'parse-error'; error: Error }

export function parseSSEMessage({ data }: { data?: string | null }): ParsedMessage {
  if (!data) return { type: 'parse-error', error: new Error('SSE event data is empty') }
  try {
    const value = JSON.parse(data)
    // Caught just below, so the text 5 yields a 'parse-error' too. Arrays pass as objects.
    if (typeof value !== 'object' || value === null) throw new Error(`${data} is no object`)
    // The key's presence decides, not its value: { "error": null } is an error as well.
    return { type: 'error' in value ? 'error' : 'message', data: value }
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error)
    return { type: 'parse-error', error: new Error(`Failed to parse SSE message: ${reason}`) }
  }
}
