import { useEffect, useEffectEvent } from 'react'
import { useOrchestratorSheet } from './OrchestratorSheetContext'

/** The journey's header leads back inside the step for as long as this view shows. */
export function useStepBack(onBack: () => void) {
  const { setOnBack } = useOrchestratorSheet()
  const goBack = useEffectEvent(onBack)
  const tell = useEffectEvent(setOnBack)
  useEffect(() => {
    tell(() => goBack())
    return () => tell(undefined)
  }, [])
}
