/*
 * Draws the second page of the exit survey, which asks for a confirmation. It holds no state and
 * sends nothing itself: the parent decides what staying and leaving do.
 */
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface IdvAbandoningSecondStepProps {
  /**
   * The parent passes the same handler here as for cancelling on the first page, so both count as
   * a cancelled survey.
   */
  onStay: () => void
  onConfirm: () => void
}

export function IdvAbandoningSecondStep({ onStay, onConfirm }: IdvAbandoningSecondStepProps) {
  const { t } = useTranslation('feature-journey-identity', {
    keyPrefix: 'idv-authentication-photo.modal-abandoning',
  })
  return (
    <>
      <Modal.Content>
        <Text.Display role="heading" intensity="strong">
          {t('confirmation-title')}
        </Text.Display>
        <Text.Body variant="large" intensity="weak">
          {t('confirmation-subtitle')}
        </Text.Body>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth testID="stay-button" onPress={onStay}>
          {t('buttons.stay')}
        </Button.Secondary>
        <Button.Primary isFullWidth testID="confirm-button" onPress={onConfirm}>
          {t('buttons.confirm')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}
