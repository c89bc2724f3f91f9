import { MessageScreen } from '@kuvo/feature-identity-verification'
import { Button, Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useResetUserPassword } from '../../login/password/useResetUserPassword'
import { useNationalIdLogin } from '../../login/useNationalIdLogin'

/** Somebody else may know the password, so it opens nothing any more. */
export function LeakedPassword() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'leaked-password' })
  const { handleOnClose } = useNationalIdLogin()
  const { handleResetPassword, isResetting } = useResetUserPassword()
  return (
    <MessageScreen
      onClose={handleOnClose}
      scene={<Icon name={IconName.ShieldStar} size={48} intensity="strong" />}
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
