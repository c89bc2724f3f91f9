import { ampli } from '@kuvo/data-access-analytics'
import { AuthRoutes } from '@kuvo/feature-module-auth'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface ScamWarningModalProps {
  onCloseModal: () => void
  onChangePassword: () => void
}

/** Somebody on the phone may be telling them to change their password. */
export function ScamWarningModal({ onCloseModal, onChangePassword }: ScamWarningModalProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'scam-warning-modal' })

  function changePassword() {
    ampli.selectPasswordRecovery({ screenName: AuthRoutes.FEATURE_MODULE_IDENTITY_WELCOME_PASSWORD_INPUT })
    onChangePassword()
  }

  return (
    <>
      <Modal.Content>
        <Text.Title variant="screen" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large">{t('description')}</Text.Body>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth onPress={changePassword}>
          {t('actions.change-password')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={onCloseModal}>
          {t('actions.cancel')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}
