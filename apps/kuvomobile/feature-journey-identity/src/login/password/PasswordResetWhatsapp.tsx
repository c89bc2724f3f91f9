import { SceneSunrise } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { ErrorScreen } from '../errors/ErrorScreen'
import { useNationalIdLogin } from '../useNationalIdLogin'

/** The link with which to set a new password is on its way. */
export function PasswordResetWhatsapp() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-reset-whatsapp' })
  const { handleOnClose } = useNationalIdLogin()
  return (
    <ErrorScreen Scene={SceneSunrise} title={t('title')} description={t('description')}>
      <Button.Primary isFullWidth onPress={handleOnClose}>
        {t('actions.submit')}
      </Button.Primary>
    </ErrorScreen>
  )
}
