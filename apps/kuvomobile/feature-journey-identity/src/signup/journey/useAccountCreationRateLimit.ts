/*
 * Keeps a count of attempts for one key and says when three are used up.
 */
import { useState } from 'react'

const MAX_ATTEMPTS = 3

/** Counts attempts; another key starts anew. */
export function useAccountCreationRateLimit(resetKey: string) {
  const [counted, setCounted] = useState({ resetKey, attempts: 0 })
  // Set while rendering, so React renders again before children see the old count.
  if (counted.resetKey !== resetKey) setCounted({ resetKey, attempts: 0 })
  return {
    isRateLimited: counted.attempts >= MAX_ATTEMPTS,
    attemptsLeft: Math.max(MAX_ATTEMPTS - counted.attempts, 0),
    incrementAttempts: () => setCounted((current) => ({ ...current, attempts: current.attempts + 1 })),
  }
}
