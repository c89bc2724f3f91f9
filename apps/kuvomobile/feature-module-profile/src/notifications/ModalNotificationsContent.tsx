/*
 * Fills a modal that asks whether a kind of notification should really be switched off. The option
 * picks the texts and is handed back to whichever handler is pressed; hiding the modal is left to
 * those handlers.
 */
import { Button, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import type { TFunction } from 'i18next'

/** The notifications that somebody is asked about before they are switched off. */
type NotificationOption = 'push'

interface ModalNotificationsContentProps {
  /**
   * Becomes part of the translation keys: "push" reads "notifications.push.modal.title". A further
   * option needs its own texts under the same path.
   */
  showModalDetail: NotificationOption
  onKeepActive: (option: NotificationOption) => void
  /**
   * Called by the button labelled with the "success" key; the "cancel" key labels the one that
   * keeps things as they are.
   */
  onDisableOption: (option: NotificationOption) => void
  t: TFunction<'feature-module-profile'>
}

export const ModalNotificationsContent = ({
  showModalDetail: option,
  onKeepActive,
  onDisableOption,
  t,
}: ModalNotificationsContentProps) => (
  <>
    <Modal.Header>
      <Typography variant="HeadlineMdDefault" role="heading" style={{ width: '100%' }}>
        {t(`notifications.${option}.modal.title`)}
      </Typography>
    </Modal.Header>
    <Modal.Content>
      <Typography variant="BodySmStrong">{t(`notifications.${option}.modal.message`)}</Typography>
    </Modal.Content>
    <Modal.Footer>
      <Button onPress={() => onDisableOption(option)}>{t('notifications.modal-actions.success')}</Button>
      <Button variant="outline" onPress={() => onKeepActive(option)}>
        {t('notifications.modal-actions.cancel')}
      </Button>
    </Modal.Footer>
  </>
)
