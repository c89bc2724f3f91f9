import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useBackNavigation } from '@kuvo/shared-feature-lending'
import { ModalContext, ModalMode } from '@kuvo/ui-components-mobile-legacy'
import { use } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import { BenefitSurveyModal } from './BenefitSurveyModal'
import { useBenefitSprigSurvey } from './useBenefitSprigSurvey'

interface SurveySubject {
  challenge?: Pick<MappedChallenge, 'status' | 'benefitGrantingStrategyType' | 'goalsProgress'>
  type?: string
}

/** Leaves a benefit's page; before that it may ask how the benefit was. */
export function useBenefitSurveyHandler({ challenge, type = '' }: SurveySubject) {
  // Memoised, the flag would be read once.
  'use no memo'
  const isSurveyEnabled = getToggle(LENDING_FEATURE_TOGGLES.ENABLE_BENEFITS_SURVEYS_RELEASE)
  const { showModal, hideModal } = use(ModalContext)
  const { handleBack } = useBackNavigation()
  const survey = useBenefitSprigSurvey({
    type,
    status: challenge?.status ?? '',
    benefitGrantingStrategy: challenge?.benefitGrantingStrategyType ?? '',
    goalType: challenge?.goalsProgress[0]?.type ?? '',
  })

  function leave() {
    hideModal()
    handleBack()
  }

  function handleClose() {
    const { isLoaded, canTriggerSurvey, shouldShowModal } = survey
    if (!isSurveyEnabled || !isLoaded || !canTriggerSurvey || !shouldShowModal) return handleBack()
    showModal({
      mode: ModalMode.BOTTOM,
      closable: false,
      content: (
        <BenefitSurveyModal
          onRemindLater={leave}
          onRespondSurvey={() => {
            hideModal()
            survey.triggerSurvey()
          }}
          onClose={() => {
            leave()
            survey.markSurveyDismissed()
          }}
        />
      ),
    })
  }

  return { handleClose, isSurveyEnabled }
}
