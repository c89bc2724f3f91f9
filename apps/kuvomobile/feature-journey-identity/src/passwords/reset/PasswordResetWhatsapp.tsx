import { MessageScreen } from '@kuvo/ui-components'
import { SceneLetter } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../../login/useNationalIdLogin'

/** The link with which to set a new password is on its way. */
export function PasswordResetWhatsapp() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'password-reset-whatsapp' })
  const { handleOnClose } = useNationalIdLogin()
  return (
    <MessageScreen
      Scene={SceneLetter}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth onPress={handleOnClose}>
          {t('actions.submit')}
        </Button.Primary>
      }
    />
  )
}
