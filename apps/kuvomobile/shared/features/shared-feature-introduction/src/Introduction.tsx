import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { OnboardingLayout, type OnboardingLayoutInfo } from '@kuvo/ui-components'
import { StatusBar } from 'expo-status-bar'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { NonKuvoPlusOnboarding } from './NonKuvoPlusOnboarding'
import { useOnboardingContext } from './OnboardingContext'

interface IntroductionProps {
  /** Whose texts below "onboarding" it says. */
  namespace: string
  /** One for each step. */
  pictures: OnboardingLayoutInfo['image'][]
}

/** What somebody meets at their first login on a phone. Each page paints the ground of the status bar itself. */
export function Introduction({ namespace, pictures }: IntroductionProps) {
  const { t } = useTranslation(namespace, { keyPrefix: 'onboarding' })
  const { completeOnboarding } = useOnboardingContext()
  const [isIntro, setIsIntro] = useState(true)
  useHideSplashScreen()
  useEffect(() => ampli.viewOnboardingStarted(), [])

  const steps = pictures.map((image, index) => ({
    title: `step-${index + 1}.title`,
    description: `step-${index + 1}.description`,
    image,
  }))
  function finish() {
    completeOnboarding()
    // Without the mark, the next start begins here again.
    AppStorage.setItem(StorageKeys.USER_ONBOARDED, 'true').catch(() => {})
  }
  return (
    <>
      <StatusBar style="light" />
      {isIntro ? (
        <NonKuvoPlusOnboarding translate={t} action={() => setIsIntro(false)} />
      ) : (
        <OnboardingLayout data={steps} translate={t} action={finish} />
      )}
    </>
  )
}
