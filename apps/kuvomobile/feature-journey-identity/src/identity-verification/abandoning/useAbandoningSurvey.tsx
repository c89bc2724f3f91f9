import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use } from 'react'
import { useLeaveVerification } from '../useLeaveVerification'
import { IdvModalAbandoning } from './IdvModalAbandoning'

/** Opens the survey for whoever wants to leave at this step; it leads back to where they came from. */
export function useAbandoningSurvey(exitStep: string) {
  const { showModal, hideModal } = use(ModalContext)
  const { abandon } = useLeaveVerification()
  return () =>
    showModal({
      mode: 'bottom',
      onCancel: hideModal,
      content: <IdvModalAbandoning exitStep={exitStep} hideModal={hideModal} redirectToOrigin={abandon} />,
    })
}
