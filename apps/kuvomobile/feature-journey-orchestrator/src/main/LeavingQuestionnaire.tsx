import { ampli } from '@kuvo/data-access-analytics'
import { AdvanceQuestionnaire } from '@kuvo/shared-feature-cash-advance'
import {
  AbandonQuestionnaire,
  QuickPayAbandonQuestionnaireReason,
  useAbandonQuestionnaire,
  useOrchestratorSheet,
} from '@kuvo/shared-feature-orchestrator-flow'

/** Asks why somebody leaves at a step that doesn't care by itself. */
export function LeavingQuestionnaire() {
  const { isAdvance } = useOrchestratorSheet()
  return isAdvance ? <AdvanceQuestionnaire /> : <PurchaseQuestionnaire />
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
