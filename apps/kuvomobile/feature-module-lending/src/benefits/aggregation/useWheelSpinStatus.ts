import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useState } from 'react'
import { tellMarkReaders, useMarkReader } from './markReaders'

/** Whether a wheel was spun on this phone, and for which challenge. */
export function useWheelSpinStatus() {
  const [hasSpunWheel, setSpun] = useState(false)
  const [spunChallengeId, setChallengeId] = useState<string>()
  const [isLoaded, setLoaded] = useState(false)

  async function refreshSpinStatus() {
    try {
      const [mark, id] = await Promise.all([
        AppStorage.getItem(StorageKeys.HAS_SPUN_WHEEL),
        AppStorage.getItem(StorageKeys.SPUN_WHEEL_CHALLENGE),
      ])
      setSpun(mark === 'true')
      setChallengeId(id ?? undefined)
    } catch (error) {
      console.error('Failed to read spin state:', error)
    }
    setLoaded(true)
  }

  useMarkReader(refreshSpinStatus)
  return { hasSpunWheel, spunChallengeId, isLoaded, refreshSpinStatus }
}

/** Next month's wheel is another challenge, and can be spun again. */
export async function markWheelAsSpun(challengeId: string) {
  await AppStorage.setMany({ [StorageKeys.SPUN_WHEEL_CHALLENGE]: challengeId, [StorageKeys.HAS_SPUN_WHEEL]: 'true' })
  tellMarkReaders()
}
