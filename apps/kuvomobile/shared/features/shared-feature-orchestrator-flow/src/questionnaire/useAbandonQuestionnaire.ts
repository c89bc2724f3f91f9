import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useOrchestratorNavigation } from '../host/OrchestratorNavigationContext'

interface Questionnaire {
  /** One of the tables of reasons, such as `LoanSelectionAbandonReason`. */
  reasons: Readonly<Record<string, string>>
  i18nNamespace: string
  i18nKeyPrefix: string
}

/** Asks why, as soon as somebody wants to leave the flow. What it gives is for an `AbandonQuestionnaire`. */
export function useAbandonQuestionnaire({ reasons, i18nNamespace, i18nKeyPrefix }: Questionnaire) {
  const { t } = useTranslation(i18nNamespace, { keyPrefix: i18nKeyPrefix })
  const { closeRequested, confirmFlowExit, cancelFlowExit } = useOrchestratorNavigation()
  const ref = useRef<BottomSheetModal>(null)
  useEffect(() => {
    if (closeRequested) ref.current?.present()
  }, [closeRequested])
  return {
    ref,
    title: t('title'),
    options: Object.values(reasons).map((value) => ({ value, label: t(`reasons.${value}`) })),
    submitLabel: t('submit-button'),
    otherPlaceholder: t('other-placeholder'),
    onClose: cancelFlowExit,
    onSubmit: (_reason: string) => confirmFlowExit(),
  }
}
