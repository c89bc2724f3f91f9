/*
 * Tells the person that the attempts are used up; the one button closes the sign-up. Polling is
 * stopped here as well as in handleRateLimit, so it ends whichever way leads to this screen.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { MessageScreen } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { ACCOUNT_CREATION_EVENTS } from '../../analytics'
import { useAccountCreation } from '../journey/useAccountCreation'
import { useStopPolling } from './useStopPolling'

export function AccountCreationMaxAttemptsReached() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'ac-max-attempts-reached' })
  const { handleOnClose } = useAccountCreation()
  useStopPolling()
  // No dependencies: tracked when the screen mounts, not at each render.
  useEffect(() => {
    AppSessionMonitor.track(ACCOUNT_CREATION_EVENTS.MAX_ATTEMPTS_REACHED)
  }, [])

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
