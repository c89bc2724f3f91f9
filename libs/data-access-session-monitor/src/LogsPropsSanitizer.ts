import { redact } from '@kuvo/util-redaction'
import type { Properties } from './types'

/** The recording service takes texts, numbers and booleans only; gives nothing when none is left. */
export function LogsPropsSanitizer(properties?: Properties): Record<string, string | number | boolean> | undefined {
  const safe: unknown = redact(properties)
  // What can't be read comes back as a text.
  const accepted = Object.entries(typeof safe === 'object' && safe ? safe : {}).flatMap(([name, value]) => {
    const text = acceptable(value)
    return text === undefined ? [] : [[name, text] as const]
  })
  return accepted.length > 0 ? Object.fromEntries(accepted) : undefined
}

function acceptable(value: unknown) {
  if (typeof value === 'string' || typeof value === 'boolean') return value
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined
  if (value === null || typeof value !== 'object') return undefined
  try {
    return JSON.stringify(value)
  } catch {
    return undefined
  }
}
