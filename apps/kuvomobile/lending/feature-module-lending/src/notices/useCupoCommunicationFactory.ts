import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { lendingSlice, type RootState, useAppSelector } from '@kuvo/shared-feature-lending'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { useStore } from 'react-redux'
import { CommunicationType } from './CommunicationType'
import { CupoCommunicationStates } from './CupoCommunicationStates'
import { useMarkClientCommunicationAsRead } from './useMarkClientCommunicationAsRead'

const noticeOf: Partial<Record<string, keyof typeof CupoCommunicationStates>> = {
  [CommunicationType.CUPO_NOT_ASSIGNED]: 'CupoNotAssigned',
  [CommunicationType.CUPO_CANCELED_BY_ECM_POLICY]: 'CupoCanceled',
  [CommunicationType.CUPO_CANCELED_BY_DELINQUENCY]: 'CupoCanceledByDelinquency',
  [CommunicationType.INTRO_DOWNGRADE_CUPO_DECREASED]: 'IntroDowngradeCupoDecreased',
  [CommunicationType.CUPO_DECREASED]: 'CupoDecreased',
  [CommunicationType.INTRO_DOWNGRADE]: 'IntroDowngrade',
}

const pendingIn = ({ lending }: RootState) => lending.communications.cupoCommunication

export function useCupoCommunicationFactory() {
  const { showModal, hideModal } = useContext(ModalContext)
  const { communicationId, actionType } = useAppSelector(pendingIn)
  const store = useStore<RootState>()
  const { markClientCommunicationAsRead } = useMarkClientCommunicationAsRead()

  return {
    communicationType: actionType,
    showModal,
    build: () => {
      const name = noticeOf[actionType]
      return name && CupoCommunicationStates[name]
    },
    markCommunicationAsRead: () => {
      hideModal()
      // Its window can be closed twice, and a reload may have brought another notice meanwhile.
      if (pendingIn(store.getState()).communicationId !== communicationId) return
      store.dispatch(lendingSlice.actions.deleteCommunication())
      // What couldn't be marked comes again with the next load.
      markClientCommunicationAsRead(communicationId).catch((error) => AppSessionMonitor.captureException(error))
    },
  }
}
