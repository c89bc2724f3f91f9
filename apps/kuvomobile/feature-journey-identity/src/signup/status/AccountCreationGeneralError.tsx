import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useAccountCreation } from '../journey/useAccountCreation'
import { EndScreen } from './EndScreen'

export function AccountCreationGeneralError() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-general-error' })
  const { handleOnClose } = useAccountCreation()
  return (
    <EndScreen title={t('title')} description={t('subtitle')}>
      <Button.Primary isFullWidth onPress={handleOnClose}>
        {t('actions.primary')}
      </Button.Primary>
    </EndScreen>
  )
}
