import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { useState } from 'react'
import { type IsTheirs, type Marks, readMarks, setMark, useMarkReader } from './marks'

/** Whether wheels were spun on this phone, and which: next month's is another challenge, and can be spun again. */
export function useWheelSpinStatus() {
  const [hasSpunWheel, setSpun] = useState(false)
  const [spunWheels, setWheels] = useState<Marks>({})
  const [isLoaded, setLoaded] = useState(false)

  async function refreshSpinStatus() {
    try {
      const [mark, wheels] = await Promise.all([
        AppStorage.getItem(StorageKeys.HAS_SPUN_WHEEL),
        readMarks(StorageKeys.SPUN_WHEEL_CHALLENGES),
      ])
      setSpun(mark === 'true')
      setWheels(wheels)
    } catch (error) {
      console.error('Failed to read spin state:', error)
    }
    setLoaded(true)
  }

  useMarkReader(refreshSpinStatus)
  return {
    hasSpunWheel,
    hasSpun: (challengeId: string) => hasSpunWheel && spunWheels[challengeId] === 'true',
    isLoaded,
    refreshSpinStatus,
  }
}

export const markWheelAsSpun = (challengeId: string, _type?: string, isTheirs?: IsTheirs) =>
  setMark(StorageKeys.SPUN_WHEEL_CHALLENGES, challengeId, 'true', { [StorageKeys.HAS_SPUN_WHEEL]: 'true' }, isTheirs)
