import { type BottomSheetModal, BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { Button } from '@kuvo/ui-kit'
import { useRef } from 'react'
import { MONITOR_EVENTS } from '../analytics'
import { TermsAndConditionsCf, TermsAndConditionsSas } from '../legal/TermsAndConditions'
import { CarouselAnalytics } from './carousel/marks/CarouselAnalytics'
import { useCarouselVisit } from './carousel/useCarouselVisit'
import { ExploreWithoutRegisterBottomSheet } from './ExploreWithoutRegisterBottomSheet'
import { useScreenContext } from './ScreenContext'
import { StartLayout } from './StartLayout'

/** For somebody whom this phone doesn't know yet. */
export function LoggedOutV2Fragment() {
  const { identityTranslator: t, isConsentScreenRelease, ...screen } = useScreenContext()
  const visit = useCarouselVisit(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_LOGGED_OUT_V2)
  const sheet = useRef<BottomSheetModal>(null)

  function offerToExplore() {
    CarouselAnalytics.logSelectGuestExperience('opened')
    sheet.current?.present()
  }

  return (
    <BottomSheetModalProvider>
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
      <ExploreWithoutRegisterBottomSheet ref={sheet} onExplore={visit.leavingBy(screen.handleGuestExperience)} />
    </BottomSheetModalProvider>
  )
}
