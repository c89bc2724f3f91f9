import {
  getToggle,
  getToggleWithConfig,
  LENDING_FEATURE_TOGGLES,
  QUICK_PAY_FEATURE_TOGGLES,
} from '@kuvo/data-access-feature-toggle'
import { type FlowCallbacks, isTrial, OrchestratorProvider } from '@kuvo/shared-feature-orchestrator-flow'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useState } from 'react'
import { OrchestratorMainScreen } from './OrchestratorMainScreen'

interface Start extends FlowCallbacks {
  processId?: string
  initialStepKey?: string
  initialStepData?: object
}

const visitOf = (start: Start, isProven: boolean) => ({
  key: `${start.processId} ${start.initialStepKey}`,
  start,
  isProven,
})

export function OrchestratorMainWithProvider() {
  const { params = {}, path } = useKuvoRoute<Start | undefined>()
  const asked = visitOf(path ? fromLink(params) : params, !path)
  const [visit, setVisit] = useState(asked)
  // Whoever comes back from a check of their identity names nothing, and goes on where they were.
  const isAnother = asked.key !== visit.key && Boolean(asked.start.processId || asked.start.initialStepKey)
  if (isAnother) setVisit(asked)
  const { key, start, isProven } = isAnother ? asked : visit
  return <Visit key={key} isProven={isProven} {...start} />
}

/** Any web page can write a link: it may name a process, and nothing of what that is about. */
const fromLink = ({ processId = '' }: Start): Start => ({ processId: isTrial(processId) ? 'unknown' : processId })

function Visit({ processId, isProven, initialStepKey, initialStepData, ...callbacks }: Start & { isProven: boolean }) {
  const [initialStepPayload] = useState(() => ({
    ...getToggleWithConfig(LENDING_FEATURE_TOGGLES.CASH_ADVANCE_RELEASE, {}),
    ...initialStepData,
  }))
  return (
    <OrchestratorProvider
      initialProcessId={processId}
      isProven={isProven}
      initialStepKey={initialStepKey}
      initialStepPayload={initialStepPayload}
      {...callbacks}
    >
      <OrchestratorMainScreen isFullScreen={getToggle(QUICK_PAY_FEATURE_TOGGLES.CHECKOUT_FULL_SCREEN, false)} />
    </OrchestratorProvider>
  )
}
export default OrchestratorMainWithProvider
