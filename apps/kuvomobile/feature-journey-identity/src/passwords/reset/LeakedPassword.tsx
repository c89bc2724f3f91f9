import { MessageScreen } from '@kuvo/ui-components'
import { Button, Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../../login/useNationalIdLogin'
import { useResetUserPassword } from './useResetUserPassword'

const Shield = () => <Icon name={IconName.ShieldStar} size={48} intensity="strong" />

/** Somebody else may know the password, so it opens nothing any more. */
export function LeakedPassword() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'leaked-password' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  return (
    <MessageScreen
      handleOnClose={handleOnClose}
      Scene={Shield}
      title={t('title')}
      description={t('description')}
      actions={
        <Button.Primary isFullWidth isLoading={isResetting} onPress={handleResetPassword}>
          {t('actions.submit')}
        </Button.Primary>
      }
    />
  )
}
