/*
 * Tells the person that the account is blocked and lets them reset the password from here. The
 * hook both starts the reset and says whether it is running, and the button shows that as its
 * loading state. Closing goes through the shared login hook.
 */
import { InfoCard, MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useResetUserPassword } from '../../passwords/reset/useResetUserPassword'
import { useNationalIdLogin } from '../useNationalIdLogin'

export function NationalIdAccountWithPasswordBlocked() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-account-with-password-blocked' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  return (
    <MessageScreen
      handleOnClose={handleOnClose}
      title={t('title')}
      description={t('description')}
      actions={
        <>
          <InfoCard description={t('info-card')} />
          <Button.Primary isFullWidth isLoading={isResetting} onPress={handleResetPassword}>
            {t('actions.reset-password')}
          </Button.Primary>
        </>
      }
    />
  )
}
