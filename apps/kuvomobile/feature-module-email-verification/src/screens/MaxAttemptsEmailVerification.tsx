/*
 * Ends the flow for someone with no attempts left: its one button gives up and returns to the
 * caller.
 */
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useEmailVerificationContext } from '../flow/EmailVerificationContext'
import { useHandleExit } from '../flow/useHandleExit'

export function MaxAttemptsEmailVerification() {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'max-attempts-email-verification' })
  const { isPending } = useEmailVerificationContext()
  const { handleExit } = useHandleExit()
  // The device's back press does the same as the button, so it does not lead to the previous
  // screen of the flow. Returning true is React Native's way to say that the press was dealt with.
  useBackHandlerRemover(() => {
    handleExit()
    return true
  })
  return (
    <MessageScreen
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth isLoading={isPending} onPress={handleExit}>
          {t('understand-button')}
        </Button.Primary>
      }
    />
  )
}
