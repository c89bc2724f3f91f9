import { delay } from '@kuvo/utils'
import { Image } from 'expo-image'
import { useEffect, useEffectEvent } from 'react'

type Options = {
  errorMessagePrefix: string
  delayBetweenRequests: number
  onError: (error: Error, address: string) => void
}

/** Loads pictures ahead of their display, one after another. */
export function useImagePrefetch(addresses: string[], { errorMessagePrefix, delayBetweenRequests, onError }: Options) {
  const fail = useEffectEvent((address: string) => onError(new Error(`${errorMessagePrefix}: ${address}`), address))
  // The list may be a new one with every render.
  const list = JSON.stringify(addresses)

  useEffect(() => {
    let isWanted = true
    const loadInTurn = async () => {
      for (const address of JSON.parse(list)) {
        if (!isWanted) return
        const isLoaded = await Image.prefetch(address).catch(() => false)
        if (!isLoaded && isWanted) fail(address)
        await delay(delayBetweenRequests)
      }
    }
    loadInTurn()
    return () => {
      isWanted = false
    }
  }, [list, delayBetweenRequests])
}
