/*
 * Offers help over WhatsApp to someone who cannot go on with the verification. Going back keeps
 * the person in the flow, while closing gives the verification up.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { useHandleExit } from '../flow/useHandleExit'

export function ContactSupport() {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'contact-support' })
  // The button wraps this in a function of its own, so the press event does not arrive as an
  // argument.
  const { handleWhatsappContact } = useContactSupport()
  const { handleGoBack, handleExit } = useHandleExit()
  return (
    <MessageScreen
      handleGoBack={handleGoBack}
      handleOnClose={handleExit}
      Scene={SceneWindow}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={() => handleWhatsappContact()}>
          {t('contact-button')}
        </Button.Primary>
      }
    />
  )
}
