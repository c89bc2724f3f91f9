import { useServerDecision } from '@kuvo/shared-hooks'
import { useRef, useState } from 'react'

export interface PollingOptions<Answer> {
  /** How many answers are taken at most. Below 1 there is no limit by count. */
  retries?: number
  /** Between two requests, in milliseconds. */
  pollInterval?: number
  /** Ends the polling when nobody has answered for this long. */
  silentMs?: number
  shouldStop?: (answer: Answer, remaining: number) => boolean
  /** The polling has ended by itself. Without an answer, nobody could be reached. */
  onStop?: (answer: Answer | undefined, remaining: number) => void
  onRequest?: (answer: Answer, remaining: number) => void
}

const LEAST_MS = 20_000
/** Who has no connection learns so soon. */
export const SILENT_MS = 10_000

/**
 * Counts answers, also one that equals the last. Requests that fail don't count, but whatever the connection does, it
 * ends after twice the time that the answers take.
 */
export function usePolling<Answer>(
  ask: () => Promise<Answer>,
  { retries = 10, pollInterval = 2000, silentMs, shouldStop, onStop, onRequest }: PollingOptions<Answer>,
) {
  const remaining = useRef(retries)
  const [isStopped, setIsStopped] = useState(false)
  const { status, answer, error } = useServerDecision<Answer>({
    ask,
    everyMs: pollInterval,
    forMs: retries > 0 ? Math.max(LEAST_MS, 2 * retries * pollInterval) : undefined,
    silentMs,
    enabled: !isStopped,
    isDecided: (latest) => {
      remaining.current -= 1
      onRequest?.(latest, remaining.current)
      return (shouldStop?.(latest, remaining.current) ?? false) || remaining.current === 0
    },
    onEnd: (_, last) => onStop?.(last, remaining.current),
  })
  return {
    loading: status === 'waiting' && !isStopped,
    error,
    data: answer,
    stopPolling: () => setIsStopped(true),
  }
}

export interface Patience {
  /** The wait's longest time. It begins anew when somebody returns from another app. */
  forMs: number
  /** Much earlier when nobody can be reached. */
  onTooLong: (isUnreachable: boolean) => void
}

/** Asks for as long as the screen is in sight, until the caller stops it or their patience ends. */
export function useEndlessPolling<Answer>(ask: () => Promise<Answer>, pollInterval: number, patience?: Patience) {
  const [isStopped, setIsStopped] = useState(false)
  const { answer, error } = useServerDecision<Answer>({
    ask,
    everyMs: pollInterval,
    forMs: patience?.forMs ?? Number.POSITIVE_INFINITY,
    isDecided: () => false,
    enabled: !isStopped,
    silentMs: patience && SILENT_MS,
    onEnd: (ending) => patience?.onTooLong(ending === 'unreachable'),
  })
  return {
    loading: !isStopped && answer === undefined && !error,
    error,
    data: answer,
    stopPolling: () => setIsStopped(true),
  }
}
