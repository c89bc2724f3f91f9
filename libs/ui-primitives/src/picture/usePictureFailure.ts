import { useState } from 'react'

const keyOf = (source: unknown) =>
  typeof source === 'object' && source !== null && 'uri' in source ? source.uri : source

/** Whether the picture at hand couldn't be loaded, and how to say so. A new source gets a new chance. */
export function usePictureFailure(source: unknown) {
  const key = keyOf(source)
  const [attempt, setAttempt] = useState({ key, hasFailed: false })
  if (attempt.key !== key) setAttempt({ key, hasFailed: false })
  const reportFailure = () => setAttempt({ key, hasFailed: true })
  return [attempt.key === key && attempt.hasFailed, reportFailure] as const
}
