import { CONSUMER_PLATFORM_FEATURE_TOGGLES, getToggleWithConfig } from '@kuvo/data-access-feature-toggle'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { SprigProvider } from '@kuvo/data-access-surveys'
import { useEffect, useState } from 'react'
import { getSurveyEvent, type SurveyRequest } from './getSurveyEvent'

const readAnswered = async () => (await AppStorage.getItem(StorageKeys.ANSWERED_BENEFIT_SURVEYS))?.split(',') ?? []

/** Whether there is a survey about a benefit; nobody is invited twice to the same one. */
export function useBenefitSprigSurvey(request: SurveyRequest) {
  // Memoised, the flag would be read once.
  'use no memo'
  const event = getSurveyEvent(request)
  const [answered, setAnswered] = useState<string[]>()
  useEffect(() => {
    let isCurrent = true
    readAnswered()
      .then((events) => isCurrent && setAnswered(events))
      // Nobody is bothered on a guess.
      .catch(() => {})
    return () => {
      isCurrent = false
    }
  }, [])

  async function settle() {
    if (!event) return
    setAnswered((events = []) => [...events, event])
    const events = await readAnswered()
    await AppStorage.setItem(StorageKeys.ANSWERED_BENEFIT_SURVEYS, [...new Set([...events, event])].join())
  }

  const enabled: unknown = getToggleWithConfig(CONSUMER_PLATFORM_FEATURE_TOGGLES.ENABLE_SPRIG, [])
  return {
    isLoaded: answered !== undefined,
    canTriggerSurvey: event !== undefined && Array.isArray(enabled) && enabled.includes(event),
    shouldShowModal: event !== undefined && answered?.includes(event) === false,
    triggerSurvey() {
      if (!event) return
      void SprigProvider().trackEvent(event)
      void settle()
    },
    markSurveyDismissed: () => void settle(),
  }
}
