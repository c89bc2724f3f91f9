import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Button } from '@kuvo/ui-kit'
import { MONITOR_EVENTS } from '../analytics'
import { useScreenContext } from './ScreenContext'
import { StartFrame } from './StartFrame'
import { StartMessage } from './StartMessage'
import { useOnFocus } from './useOnFocus'

export function LoggedInFragment() {
  const { identityTranslator: t, userName, canEnterPassword, ...screen } = useScreenContext()
  useOnFocus(() => AppSessionMonitor.track(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_LOGGED_IN_V1))
  const RequestCode = canEnterPassword ? Button.Secondary : Button.Primary
  const actions = (
    <>
      {canEnterPassword && (
        <Button.Primary isFullWidth onPress={screen.handleEnterPassword}>
          {t('account-creation.actions.enter-password')}
        </Button.Primary>
      )}
      <RequestCode isFullWidth isLoading={screen.isRequestOtpLoading} onPress={screen.handleRequestOtp}>
        {t('account-creation.actions.request-otp')}
      </RequestCode>
      <Button.Ghost isFullWidth disabled={screen.isRequestOtpLoading} onPress={screen.handleChangeUser}>
        {t('account-creation.actions.change-user')}
      </Button.Ghost>
    </>
  )
  return (
    <StartFrame actions={actions}>
      <StartMessage
        title={t('account-creation.logged-salute', { userName })}
        subtitle={t('account-creation.logged-welcome-message')}
      />
    </StartFrame>
  )
}
