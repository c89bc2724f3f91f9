/*
 * Fills a modal with the reasons for switching notifications on and two buttons, one to skip and
 * one to activate. It keeps no state and closes nothing itself: both handlers come from the
 * caller, who also has to hide the modal.
 */
import { Button, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import type { TFunction } from 'i18next'

interface ActivateNotificationsModalProps {
  handleAcceptance: () => void
  handleDismiss: () => void
  /**
   * Must be a translator without a key prefix, since the keys below already start with
   * "notifications-modal".
   */
  translateAlert: TFunction<'feature-module-profile'>
}

export const ActivateNotificationsModal = ({
  handleAcceptance,
  handleDismiss,
  translateAlert: t,
}: ActivateNotificationsModalProps) => (
  <>
    <Modal.Header>
      <Avatar.Icon color="primary" size="md" icon={<Icon name="alert" />} />
      <Typography variant="HeadlineMdDefault" role="heading" style={{ width: '100%' }}>
        {t('notifications-modal.title')}
      </Typography>
    </Modal.Header>
    <Modal.Content>
      <Typography variant="BodySmDefault">{t('notifications-modal.description')}</Typography>
    </Modal.Content>
    <Modal.Footer>
      <Button variant="ghost" onPress={handleDismiss}>
        {t('notifications-modal.skip')}
      </Button>
      <Button onPress={handleAcceptance}>{t('notifications-modal.activate')}</Button>
    </Modal.Footer>
  </>
)
