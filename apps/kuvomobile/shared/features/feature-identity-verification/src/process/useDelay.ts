import { useEffect, useState } from 'react'

/** Longer than a usual decision; shorter than anybody likes to look at a loader. */
const PATIENCE_MS = 90_000

interface Wait {
  isWaiting: boolean
  /** When the server could last not be reached, as long as that holds. */
  unreachableSince?: number
}

/** Why nothing comes for somebody who waits. Whoever goes on waiting hears of it again when it is still so. */
export function useDelay({ isWaiting, unreachableSince }: Wait) {
  const [isSlow, setIsSlow] = useState(false)
  const [known, setKnown] = useState<number>()

  useEffect(() => {
    if (!isWaiting || isSlow) return
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isWaiting, isSlow])

  const isUnreachable = unreachableSince !== undefined && unreachableSince !== known
  const reason = (isUnreachable && ('no-connection' as const)) || (isSlow && ('slow' as const)) || undefined
  return {
    delay: isWaiting ? reason : undefined,
    waitAfresh() {
      setIsSlow(false)
      setKnown(unreachableSince)
    },
  }
}
