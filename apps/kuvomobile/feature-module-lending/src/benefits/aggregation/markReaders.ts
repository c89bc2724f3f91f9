import { useEffect, useEffectEvent } from 'react'

const readers = new Set<() => void>()

/** Reads the phone's marks now, and again whenever one is set: the home shows a prize as soon as its owner is back. */
export function useMarkReader(readMarks: () => Promise<void>) {
  const read = useEffectEvent(readMarks)
  useEffect(() => {
    const readAgain = () => void read()
    readAgain()
    readers.add(readAgain)
    return () => {
      readers.delete(readAgain)
    }
  }, [])
}

export function tellMarkReaders() {
  for (const readAgain of readers) readAgain()
}
