import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../useNationalIdLogin'
import { ErrorScreen } from './ErrorScreen'

export function NationalIdMaxAttemptsReached() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-max-attempts-reached' })
  const { handleOnClose } = useNationalIdLogin()
  return (
    <ErrorScreen title={t('title')} description={t('subtitle')}>
      <Button.Primary isFullWidth onPress={handleOnClose}>
        {t('actions.submit')}
      </Button.Primary>
    </ErrorScreen>
  )
}
