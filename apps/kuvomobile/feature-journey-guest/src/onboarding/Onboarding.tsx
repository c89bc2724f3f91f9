/*
 * Leads a new guest through three pages of pictures and text. The start is reported on mount; the
 * layout's action calls `finish`, which tells the parent and stores the mark.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { OnboardingLayout } from '@kuvo/ui-components'
import { StatusBar } from 'expo-status-bar'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { GuestAssets } from './GuestAssets'

/**
 * Holds translation keys, not texts: `t` exists only inside the component, which hands it to the
 * layout as `translate`.
 */
const OnboardingScreen = [
  { title: 'onboarding.step-1.title', description: 'onboarding.step-1.description', image: GuestAssets.Onboard01 },
  { title: 'onboarding.step-2.title', description: 'onboarding.step-2.description', image: GuestAssets.Onboard02 },
  { title: 'onboarding.step-3.title', description: 'onboarding.step-3.description', image: GuestAssets.Onboard03 },
]

export function Onboarding({ setOnboarded }: { setOnboarded: (isOnboarded: boolean) => void }) {
  const { t } = useTranslation('feature-journey-guest')
  useEffect(() => ampli.viewOnboardingStarted(), [])

  // The parent is told first, so the guest moves on without waiting for storage, even when the
  // write fails.
  function finish() {
    setOnboarded(true)
    // Without the mark, the next visit begins here again.
    AppStorage.setItem(StorageKeys.GUEST_ONBOARDED, 'true').catch(() => {})
  }
  return (
    <>
      <StatusBar style="light" />
      <OnboardingLayout data={OnboardingScreen} translate={t} action={finish} />
    </>
  )
}
