/** A W3C trace context: version, trace, span, and the mark that the trace is recorded. */
export const createTraceParent = () => `00-${randomHex(16)}-${randomHex(8)}-01`

function randomHex(bytes: number) {
  const values = crypto.getRandomValues(new Uint8Array(bytes))
  // An id of zeros alone is invalid.
  values[0] ||= 1
  return Array.from(values, (value) => value.toString(16).padStart(2, '0')).join('')
}
