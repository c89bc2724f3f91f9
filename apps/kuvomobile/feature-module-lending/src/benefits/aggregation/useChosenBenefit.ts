/*
 * Keeps on the phone which benefit was chosen and for which challenge, and lets mounted components
 * follow it. The hook reads the stored pair when it mounts and whenever tellMarkReaders is called;
 * markBenefitAsChosen writes the pair and then makes that call, so a choice made on one screen
 * reaches the others.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useState } from 'react'
import { tellMarkReaders, useMarkReader } from './markReaders'

/** The benefit that was chosen on this phone, and for which challenge. */
export function useChosenBenefit() {
  const [chosenBenefitType, setType] = useState<string | null>(null)
  const [chosenChallengeId, setChallengeId] = useState<string>()
  const [isChosenBenefitLoaded, setLoaded] = useState(false)

  async function refreshChosenBenefit() {
    try {
      // Read together and set only when both have arrived, so a failed read leaves the earlier
      // type and challenge as they were.
      const [type, id] = await Promise.all([
        AppStorage.getItem(StorageKeys.CHOSEN_BENEFIT),
        AppStorage.getItem(StorageKeys.CHOSEN_BENEFIT_CHALLENGE),
      ])
      setType(type)
      // The storage gives null for an absent entry, while the state uses undefined for "no
      // challenge".
      setChallengeId(id ?? undefined)
    } catch {
      AppSessionMonitor.captureException(new Error('Failed to read chosen benefit type'))
    }
    // Set after a failure too; otherwise whoever waits for isChosenBenefitLoaded would wait for
    // good.
    setLoaded(true)
  }

  useMarkReader(refreshChosenBenefit)
  return { chosenBenefitType, chosenChallengeId, isChosenBenefitLoaded, refreshChosenBenefit }
}

/** `type` in small letters, as a mapped challenge holds it. */
export async function markBenefitAsChosen(challengeId: string, type: string) {
  // The write must be finished before the readers are told, or they would read the old choice
  // again. If it fails, the error goes to the caller and nobody is told.
  await AppStorage.setMany({ [StorageKeys.CHOSEN_BENEFIT_CHALLENGE]: challengeId, [StorageKeys.CHOSEN_BENEFIT]: type })
  tellMarkReaders()
}
