import { InfoCard } from '@kuvo/feature-identity-verification'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useResetUserPassword } from '../password/useResetUserPassword'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { ErrorScreen } from './ErrorScreen'

export function NationalIdAccountWithPasswordBlocked() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-account-with-password-blocked' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  return (
    <ErrorScreen title={t('title')} description={t('description')} onClose={handleOnClose}>
      <InfoCard description={t('info-card')} />
      <Button.Primary isFullWidth isLoading={isResetting} onPress={handleResetPassword}>
        {t('actions.reset-password')}
      </Button.Primary>
    </ErrorScreen>
  )
}
