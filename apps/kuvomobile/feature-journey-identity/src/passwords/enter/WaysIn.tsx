import { BiometricType } from '@kuvo/feature-module-auth'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Icon, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useWelcomePasswordInputContext } from './WelcomePasswordInputContext'

export function WaysIn() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'welcome-password-input' })
  const { entry, biometrics, handleChangeUser } = useWelcomePasswordInputContext()
  const { isLoading, handleLogin } = entry
  const { failure, type } = biometrics
  const icon = type === BiometricType.FACE ? IconName.FaceId : IconName.FingerprintSimple
  return (
    <>
      {failure && failure !== 'cancelled' && <Form.FormMessage>{t(`biometrics.errors.${failure}`)}</Form.FormMessage>}
      <Button.Primary isFullWidth isLoading={isLoading} disabled={biometrics.isPending} onPress={handleLogin}>
        {t('actions.submit')}
      </Button.Primary>
      {biometrics.isEnabled && (
        <Button.Secondary
          isFullWidth
          isLoading={biometrics.isPending}
          disabled={isLoading}
          iconLeft={<Icon name={icon} color="interactive" intensity="700" />}
          onPress={biometrics.loginWithBiometrics}
        >
          {t(`biometrics.actions.${type}`)}
        </Button.Secondary>
      )}
      <Button.Ghost isFullWidth disabled={isLoading || biometrics.isPending} onPress={handleChangeUser}>
        {t('actions.change-user')}
      </Button.Ghost>
    </>
  )
}
