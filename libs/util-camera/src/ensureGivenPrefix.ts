/** The text begins with the prefix, once. */
export function ensureGivenPrefix(value: unknown, prefix: string): string {
  const text = value ? String(value) : ''
  const start = prefix.trim()
  return text.startsWith(start) ? text : start + text
}
