import { createHash } from 'node:crypto'

/** The same id for the same thing at every start, in the shape of the real ones. */
export function idOf(name: string) {
  const hash = createHash('sha256').update(name).digest('hex')
  // People read the end out to somebody on the phone.
  const digits = String(Number.parseInt(hash.slice(-8), 16))
    .slice(-4)
    .padStart(4, '0')
  return [
    hash.slice(0, 8),
    hash.slice(8, 12),
    hash.slice(12, 16),
    hash.slice(16, 20),
    hash.slice(20, 28) + digits,
  ].join('-')
}

/** KV 3108 */
export const shortIdOf = (id: string) => `KV ${id.slice(-4)}`
