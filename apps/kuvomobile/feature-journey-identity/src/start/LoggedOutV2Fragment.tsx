import { Button } from '@kuvo/ui-kit'
import { lazyScreen } from '@kuvo/util-navigation'
import { useState } from 'react'
import { MONITOR_EVENTS } from '../analytics'
import { TermsAndConditionsCf, TermsAndConditionsSas } from '../legal/TermsAndConditions'
import { CarouselAnalytics } from './carousel/marks/CarouselAnalytics'
import { useCarouselVisit } from './carousel/useCarouselVisit'
import { useScreenContext } from './ScreenContext'
import { StartLayout } from './StartLayout'

const ExploreWithoutRegister = lazyScreen(() => import('./ExploreWithoutRegister'), 'ExploreWithoutRegister')

/** For somebody whom this phone doesn't know yet. */
export function LoggedOutV2Fragment() {
  const { identityTranslator: t, isConsentScreenRelease, ...screen } = useScreenContext()
  const visit = useCarouselVisit(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_LOGGED_OUT_V2)
  const [isExploring, setExploring] = useState(false)

  function offerToExplore() {
    CarouselAnalytics.logSelectGuestExperience('opened')
    setExploring(true)
  }

  return (
    <>
      <StartLayout visit={visit}>
        <Button.Primary isFullWidth onPress={visit.leavingBy(screen.handleRegister)}>
          {t('account-creation.actions.register')}
        </Button.Primary>
        <Button.Secondary isFullWidth onPress={visit.leavingBy(screen.handleStartLogin)}>
          {t('account-creation.actions.start-login')}
        </Button.Secondary>
        <Button.Ghost isFullWidth onPress={offerToExplore}>
          {t('account-creation.actions.guest-experience')}
        </Button.Ghost>
        {isConsentScreenRelease ? <TermsAndConditionsCf /> : <TermsAndConditionsSas />}
      </StartLayout>
      {isExploring && (
        <ExploreWithoutRegister
          onExplore={visit.leavingBy(screen.handleGuestExperience)}
          onDismiss={() => setExploring(false)}
        />
      )}
    </>
  )
}
