import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { createContext, use, useEffect, useState } from 'react'

interface Onboarding {
  /** Leaves the introduction for the tabs. */
  completeOnboarding: () => void
  /** They were introduced a moment ago. */
  isFirstVisit?: boolean
}

export const OnboardingContext = createContext<Onboarding>({ completeOnboarding() {} })

export const useOnboardingContext = () => use(OnboardingContext)

/** Whether somebody has seen the introduction on this phone; unknown for a moment. */
export function useOnboarding() {
  const [isOnboarded, setIsOnboarded] = useState<boolean>()
  useEffect(() => {
    // Whose phone can't say so gets to their money all the same.
    AppStorage.getItem(StorageKeys.USER_ONBOARDED).then(
      (mark) => setIsOnboarded(mark === 'true'),
      () => setIsOnboarded(true),
    )
  }, [])
  const [isFirstVisit, setIsFirstVisit] = useState(false)
  function completeOnboarding() {
    setIsOnboarded(true)
    setIsFirstVisit(true)
  }
  return { isOnboarded, isFirstVisit, completeOnboarding }
}
