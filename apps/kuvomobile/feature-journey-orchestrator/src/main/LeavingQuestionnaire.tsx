import { ampli } from '@kuvo/data-access-analytics'
import { AdvanceQuestionnaire } from '@kuvo/shared-feature-cash-advance'
import {
  AbandonQuestionnaire,
  isOfAdvance,
  OrchestratorContext,
  QuickPayAbandonQuestionnaireReason,
  useAbandonQuestionnaire,
} from '@kuvo/shared-feature-orchestrator-flow'
import { use } from 'react'

/** Asks why somebody leaves at a step that doesn't care by itself. */
export function LeavingQuestionnaire() {
  const { initialStepKey } = use(OrchestratorContext)
  return isOfAdvance(initialStepKey) ? <AdvanceQuestionnaire /> : <PurchaseQuestionnaire />
}

function PurchaseQuestionnaire() {
  const questionnaire = useAbandonQuestionnaire({
    reasons: QuickPayAbandonQuestionnaireReason,
    i18nNamespace: 'feature-journey-orchestrator',
    i18nKeyPrefix: 'components.quick-pay-abandon-questionnaire',
  })
  return (
    <AbandonQuestionnaire
      {...questionnaire}
      onSubmit={(reason) => {
        ampli.selectSubmitAbandonmentQuestionnaire({ reason })
        questionnaire.onSubmit(reason)
      }}
    />
  )
}
