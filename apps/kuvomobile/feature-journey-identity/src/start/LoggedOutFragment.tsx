import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Button } from '@kuvo/ui-kit'
import { MONITOR_EVENTS } from '../analytics'
import { TermsAndConditionsCf, TermsAndConditionsSas } from '../legal/TermsAndConditions'
import { useScreenContext } from './ScreenContext'
import { StartFrame } from './StartFrame'
import { StartMessage } from './StartMessage'
import { useOnFocus } from './useOnFocus'

export function LoggedOutFragment() {
  const { identityTranslator: t, ...screen } = useScreenContext()
  useOnFocus(() => AppSessionMonitor.track(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_LOGGED_OUT_V1))
  const actions = (
    <>
      <Button.Primary isFullWidth onPress={screen.handleRegister}>
        {t('account-creation.actions.register')}
      </Button.Primary>
      <Button.Secondary isFullWidth onPress={screen.handleStartLogin}>
        {t('account-creation.actions.start-login')}
      </Button.Secondary>
      <Button.Ghost isFullWidth onPress={screen.handleGuestExperience}>
        {t('account-creation.actions.guest-experience')}
      </Button.Ghost>
      {screen.isConsentScreenRelease ? <TermsAndConditionsCf /> : <TermsAndConditionsSas />}
    </>
  )
  return (
    <StartFrame actions={actions}>
      <StartMessage title={t('account-creation.slogan')} subtitle={t('account-creation.welcome-message')} />
    </StartFrame>
  )
}
