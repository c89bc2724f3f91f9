/*
 * Connects the two modal contents with the phone's notification permission. Offering or switching
 * off only opens a modal; the permission is touched after the person has agreed in it. The current
 * value is passed through from the preferences hook, undefined until the first read is done. It
 * needs a modal provider above it.
 */
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { ActivateNotificationsModal } from './ActivateNotificationsModal'
import { amplitudeEvents } from './amplitudeEvents'
import { ModalNotificationsContent } from './ModalNotificationsContent'
import { useNotificationPreferences } from './useNotificationPreferences'

/** Notifications on this phone. Says first what they are good for: the system asks only once. */
export function useNotificationModal() {
  const { t } = useTranslation('feature-module-profile')
  const { showModal, hideModal } = use(ModalContext)
  const { push, changeNotificationState } = useNotificationPreferences()

  // Serves the skip button and the modal's own cancelling alike, so either way of declining is
  // counted.
  function dismiss() {
    amplitudeEvents.SELECT_DISMISS_PUSH_ACTIVATION()
    hideModal()
  }

  // The modal goes first, because the next step may bring up the system's question or leave the
  // app for its settings. The promise is not awaited; the new value arrives through push.
  function change(isWanted: boolean) {
    hideModal()
    void changeNotificationState(isWanted)
  }

  function offerNotifications() {
    amplitudeEvents.VIEW_PUSH_ACTIVATION()
    showModal({
      content: (
        <ActivateNotificationsModal handleAcceptance={() => change(true)} handleDismiss={dismiss} translateAlert={t} />
      ),
      onCancel: dismiss,
    })
  }

  function confirmSwitchingOff() {
    showModal({
      content: (
        <ModalNotificationsContent
          showModalDetail="push"
          onKeepActive={hideModal}
          onDisableOption={() => change(false)}
          t={t}
        />
      ),
      onCancel: hideModal,
    })
  }

  return { push, offerNotifications, confirmSwitchingOff }
}
