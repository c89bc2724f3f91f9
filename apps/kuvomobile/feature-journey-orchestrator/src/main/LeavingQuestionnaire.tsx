import { ampli } from '@kuvo/data-access-analytics'
import {
  AbandonQuestionnaire,
  QuickPayAbandonQuestionnaireReason,
  useAbandonQuestionnaire,
} from '@kuvo/shared-feature-orchestrator-flow'

/** Asks why somebody leaves at a step that doesn't care by itself. */
export function LeavingQuestionnaire() {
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
