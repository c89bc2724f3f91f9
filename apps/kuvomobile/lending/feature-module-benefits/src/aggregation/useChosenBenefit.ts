import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useState } from 'react'
import { type IsTheirs, type Marks, readMarks, setMark, useMarkReader } from './marks'

/** The benefits that were chosen on this phone: the latest, and each by its challenge. */
export function useChosenBenefit() {
  const [chosenBenefitType, setType] = useState<string | null>(null)
  const [chosenBenefits, setBenefits] = useState<Marks>({})
  const [isChosenBenefitLoaded, setLoaded] = useState(false)

  async function refreshChosenBenefit() {
    try {
      const [type, benefits] = await Promise.all([
        AppStorage.getItem(StorageKeys.CHOSEN_BENEFIT),
        readMarks(StorageKeys.CHOSEN_BENEFIT_CHALLENGES),
      ])
      setType(type)
      setBenefits(benefits)
    } catch {
      AppSessionMonitor.captureException(new Error('Failed to read chosen benefit type'))
    }
    setLoaded(true)
  }

  useMarkReader(refreshChosenBenefit)
  return { chosenBenefitType, chosenBenefits, isChosenBenefitLoaded, refreshChosenBenefit }
}

/** `type` in small letters, as a mapped challenge holds it. */
export const markBenefitAsChosen = (challengeId: string, type: string, isTheirs?: IsTheirs) =>
  setMark(StorageKeys.CHOSEN_BENEFIT_CHALLENGES, challengeId, type, { [StorageKeys.CHOSEN_BENEFIT]: type }, isTheirs)
