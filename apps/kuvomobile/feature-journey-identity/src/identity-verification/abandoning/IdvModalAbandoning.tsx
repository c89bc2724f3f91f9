/*
 * Runs the exit survey in two steps and reports how it ended. The reason and the step live here,
 * and the two pages only call back. Staying closes the modal and logs a cancel; confirming logs
 * the answer, closes the modal and then leads back to the origin.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Platform } from '../analytics'
import { IdvAbandoningFirstStep } from './IdvAbandoningFirstStep'
import { IdvAbandoningSecondStep } from './IdvAbandoningSecondStep'
import { ABANDONING_SURVEY_STEPS, type AbandoningReason } from './reasons'

interface IdvModalAbandoningProps {
  hideModal: () => void
  redirectToOrigin: () => void
  exitStep: string
}

/** Asks whoever wants to leave why, and then whether they are sure. */
export function IdvModalAbandoning({ hideModal, redirectToOrigin, exitStep }: IdvModalAbandoningProps) {
  // Kept above both pages, because the first is unmounted by the time leave() needs the answer.
  const [reason, setReason] = useState<AbandoningReason>()
  const [step, setStep] = useState<string>(ABANDONING_SURVEY_STEPS.FIRST)

  function stay() {
    hideModal()
    ampli.idvCancelExitSurvey({ exitStep, platform: Platform.App })
  }

  function leave() {
    // The second page is reached only after a reason was chosen, so the '' merely satisfies the
    // type.
    ampli.idvAnswerExitSurvey({ answer: reason ?? '', exitStep, platform: Platform.App })
    hideModal()
    redirectToOrigin()
  }

  return (
    <View testID="abandoning-modal" style={styles.survey}>
      {step === ABANDONING_SURVEY_STEPS.FIRST ? (
        <IdvAbandoningFirstStep
          reason={reason}
          setReason={setReason}
          onCancel={stay}
          onSubmit={() => setStep(ABANDONING_SURVEY_STEPS.SECOND)}
        />
      ) : (
        <IdvAbandoningSecondStep onStay={stay} onConfirm={leave} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ survey: { width: '100%', flexShrink: 1 } })
