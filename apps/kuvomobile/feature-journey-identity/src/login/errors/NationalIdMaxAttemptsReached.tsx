/*
 * Tells the person that no attempts are left. The header's close and the single button share one
 * handler, so both ways out do the same and no retry is offered here.
 */
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useNationalIdLogin } from '../useNationalIdLogin'

export function NationalIdMaxAttemptsReached() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'national-id-max-attempts-reached' })
  const { handleOnClose } = useNationalIdLogin()
  return (
    <MessageScreen
      title={t('title')}
      description={t('subtitle')}
      actions={
        <Button.Primary isFullWidth onPress={handleOnClose}>
          {t('actions.submit')}
        </Button.Primary>
      }
    />
  )
}
