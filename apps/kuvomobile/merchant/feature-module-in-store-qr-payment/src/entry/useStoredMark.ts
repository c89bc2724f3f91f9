import { AppStorage, type StorageKeys } from '@kuvo/data-access-storage'
import { useEffect, useState } from 'react'

/** Something that a phone shows once. `otherwise` holds where the phone can't remember; undefined until it is known. */
export function useStoredMark(key: keyof typeof StorageKeys, otherwise: boolean) {
  const [isSet, setIsSet] = useState<boolean>()
  useEffect(() => {
    void AppStorage.getItem(key).then(
      (value) => setIsSet(value === 'true'),
      () => setIsSet(otherwise),
    )
  }, [key, otherwise])

  async function set() {
    const counts = await AppStorage.setItem(key, 'true').then(
      () => true,
      () => otherwise,
    )
    if (counts) setIsSet(true)
  }
  return [isSet, set] as const
}
