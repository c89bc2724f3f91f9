import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface CancelModalProps {
  handleOnCancel: () => void
  handleOnContinue: () => void
}

/** The content of a dialog that asks whether to leave the opening. */
export function CancelModal({ handleOnCancel, handleOnContinue }: CancelModalProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'cancel' })
  return (
    <>
      <Modal.Header>
        <Text.Title variant="section">{t('title')}</Text.Title>
      </Modal.Header>
      <Modal.Content>
        <Text.Body variant="large" intensity="default">
          {t('description')}
        </Text.Body>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth onPress={handleOnCancel}>
          {t('exit')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={handleOnContinue}>
          {t('continue')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}
