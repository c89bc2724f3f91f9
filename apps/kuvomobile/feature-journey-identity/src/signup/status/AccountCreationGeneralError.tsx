/*
 * Shows a general error whose one button calls handleOnClose, which resets the sign-up's state,
 * clears the secret and makes the start screen the only route left.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useAccountCreation } from '../journey/useAccountCreation'

export function AccountCreationGeneralError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-general-error' })
  const { handleOnClose } = useAccountCreation()
  return (
    <MessageScreen
      title={t('title')}
      description={t('subtitle')}
      actions={
        <Button.Primary isFullWidth onPress={handleOnClose}>
          {t('actions.primary')}
        </Button.Primary>
      }
    />
  )
}
