import type { Record, RecorderOptions } from './types'

const levels = ['info', 'warn', 'error'] as const

/** Copies console lines into the recording; with aggregation, the same error again and again counts as one. */
export function recordConsole(record: Record, options: RecorderOptions['console']) {
  const seen = new Set<string>()
  for (const level of levels) {
    if (level === 'info' && !options.isEnabled.info) continue
    const write = console[level]
    console[level] = (...values: unknown[]) => {
      write(...values)
      const text = values.map(asText).join(' ')
      if (level === 'error' && options.shouldAggregateConsoleErrors) {
        if (seen.has(text)) return
        seen.add(text)
      }
      record({ type: 'console', level, text })
    }
  }
}

function asText(value: unknown) {
  if (value instanceof Error) return `${value.name}: ${value.message}`
  return typeof value === 'object' ? '[object]' : String(value)
}
