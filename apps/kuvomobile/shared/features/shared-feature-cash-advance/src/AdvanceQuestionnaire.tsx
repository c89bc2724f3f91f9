import { ampli } from '@kuvo/data-access-analytics'
import {
  AbandonQuestionnaire,
  CashAdvanceAbandonQuestionnaireReason,
  useAbandonQuestionnaire,
} from '@kuvo/shared-feature-orchestrator-flow'

/** Asks why somebody leaves a cash advance in the middle. */
export function AdvanceQuestionnaire() {
  const questionnaire = useAbandonQuestionnaire({
    reasons: CashAdvanceAbandonQuestionnaireReason,
    i18nNamespace: 'feature-journey-orchestrator',
    i18nKeyPrefix: 'components.cash-advance-abandon-questionnaire',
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
