import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { OnboardingLayout } from '@kuvo/ui-components'
import { StatusBar } from 'expo-status-bar'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AuthenticatedAssets } from '../config/assets'
import { NonKuvoPlusOnboarding } from './NonKuvoPlusOnboarding'
import { useOnboardingContext } from './OnboardingContext'

const { Onboard01, Onboard02, Onboard03 } = AuthenticatedAssets

const OnboardingData = [
  { title: 'onboarding.step-1.title', description: 'onboarding.step-1.description', image: Onboard01 },
  { title: 'onboarding.step-2.title', description: 'onboarding.step-2.description', image: Onboard02 },
  { title: 'onboarding.step-3.title', description: 'onboarding.step-3.description', image: Onboard03 },
]

const OnboardingScreenUIStates = { NonKuvoPlusOnboarding, OnboardingLayout }

/** What a client meets at their first login on a phone. Each page paints the ground of the status bar itself. */
export function Onboarding() {
  const { t } = useTranslation('feature-journey-authenticated-sas')
  const { completeOnboarding } = useOnboardingContext()
  const [isIntro, setIsIntro] = useState(true)
  useHideSplashScreen()
  useEffect(() => ampli.viewOnboardingStarted(), [])

  function finish() {
    completeOnboarding()
    // Without the mark, the next start begins here again.
    AppStorage.setItem(StorageKeys.USER_ONBOARDED, 'true').catch(() => {})
  }
  return (
    <>
      <StatusBar style="light" />
      {isIntro ? (
        <OnboardingScreenUIStates.NonKuvoPlusOnboarding action={() => setIsIntro(false)} />
      ) : (
        <OnboardingScreenUIStates.OnboardingLayout data={OnboardingData} translate={t} action={finish} />
      )}
    </>
  )
}
