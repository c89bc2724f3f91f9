import { useEffect, useEffectEvent, useState } from 'react'

export type RowOutcome = 'shown' | 'empty' | 'failed'

export interface WithOutcome {
  /** Hears how the row's reading ended. */
  onOutcome: (outcome: RowOutcome) => void
}

interface Reading {
  count: number
  isError: boolean
  isLoading: boolean
}

export function useTellOutcome({ count, isError, isLoading }: Reading, onOutcome: WithOutcome['onOutcome']) {
  const tell = useEffectEvent(onOutcome)
  const outcome: RowOutcome = count > 0 ? 'shown' : isError ? 'failed' : 'empty'
  useEffect(() => {
    if (!isLoading) tell(outcome)
  }, [isLoading, outcome])
}

/** A row that can't be read isn't there: where nothing else is either, the page would end without a word. */
export function useOutcomes(rows: string[]) {
  const [outcomes, setOutcomes] = useState<Record<string, RowOutcome>>({})
  const known = rows.map((row) => outcomes[row])
  return {
    isWithoutRows: known.includes('failed') && !known.includes('shown') && !known.includes(undefined),
    tellerFor: (row: string) => (outcome: RowOutcome) => setOutcomes((all) => ({ ...all, [row]: outcome })),
  }
}
