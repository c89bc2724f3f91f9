/*
 * Shows a message whose button leads to support. Pressing it and closing the screen both emit the
 * error event, since either way the check ends without a proven phone.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useEmitPhoneValidationEvents } from '../events/useEmitPhoneValidationEvents'

/** This phone can't be checked by a code: people have to talk to us. */
export function ContactSupportError({ onContactSupport }: { onContactSupport?: () => void }) {
  const { t } = useTranslation('feature-module-identity-phone-validation', { keyPrefix: 'contact-support-error' })
  const { emitError } = useEmitPhoneValidationEvents()
  // The event goes out first, and does so even when no contact callback was given.
  function handleContactSupport() {
    emitError()
    onContactSupport?.()
  }
  return (
    <MessageScreen
      handleOnClose={() => emitError()}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={handleContactSupport}>
          {t('button')}
        </Button.Primary>
      }
    />
  )
}
