import { AppStorage, type StorageKeys } from '@kuvo/data-access-storage'
import { useEffect, useEffectEvent } from 'react'

/** What was done on this phone, by the challenge for which it was done. */
export type Marks = Record<string, string>

type Key = (typeof StorageKeys)['SPUN_WHEEL_CHALLENGES' | 'CHOSEN_BENEFIT_CHALLENGES']

export const readMarks = async (key: Key): Promise<Marks> => JSON.parse((await AppStorage.getItem(key)) ?? '{}')

/** Whether the person is still there for whom a mark is set: a logout has taken all marks away. */
export type IsTheirs = () => boolean

/** `latest` is kept beside it, for who asks without a challenge. */
export async function setMark(
  key: Key,
  challengeId: string,
  mark: string,
  latest: Record<string, string>,
  isTheirs: IsTheirs = () => true,
) {
  const marks = { ...(await readMarks(key)), [challengeId]: mark }
  if (!isTheirs()) return
  await AppStorage.setMany({ ...latest, [key]: JSON.stringify(marks) })
  for (const readAgain of readers) readAgain()
}

const readers = new Set<() => void>()

/** Reads the phone's marks now, and again whenever one is set: the home shows a prize as soon as its owner is back. */
export function useMarkReader(read: () => Promise<void>) {
  const readNow = useEffectEvent(read)
  useEffect(() => {
    const readAgain = () => void readNow()
    readAgain()
    readers.add(readAgain)
    return () => {
      readers.delete(readAgain)
    }
  }, [])
}
