/*
 * Shows a message with a single way on: its button and closing share one handler, which emits the
 * error event. The navigator passes no onDismiss, so there the event alone closes the flow.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useEmitPhoneValidationEvents } from '../events/useEmitPhoneValidationEvents'

/** Too many codes were wrong. */
export function MaximumLimitReached({ onDismiss }: { onDismiss?: () => void }) {
  const { t } = useTranslation('feature-module-identity-phone-validation', { keyPrefix: 'maximum-limit-reached' })
  const { emitError } = useEmitPhoneValidationEvents()
  function handleDismiss() {
    emitError()
    onDismiss?.()
  }
  return (
    <MessageScreen
      handleOnClose={handleDismiss}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={handleDismiss}>
          {t('button')}
        </Button.Primary>
      }
    />
  )
}
