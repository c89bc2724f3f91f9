import { useEffect, useEffectEvent } from 'react'
import { getDeeplinkParams, type LinkParams } from './getDeeplinkParams'
import { onSystemLink, openingLink } from './systemLinks'

type Listener = (link: string) => void

const listeners = new Set<Listener>()
let isOpeningLinkTaken = false

/** For links that don't come from the system: of the attribution service, of a message, of a banner. */
export function emitDeeplinkEvent(link: string) {
  for (const listener of listeners) listener(link)
}

/** Hears all links while its caller is there; the first caller also gets the one that opened the app. */
export function useDeeplinkListener(listener: Listener) {
  const receive = useEffectEvent(listener)

  useEffect(() => {
    const hear = (link: string) => receive(link)
    listeners.add(hear)
    const stop = onSystemLink(hear)
    if (!isOpeningLinkTaken) {
      isOpeningLinkTaken = true
      void openingLink().then((link) => link && emitDeeplinkEvent(link))
    }
    return () => {
      listeners.delete(hear)
      stop()
    }
  }, [])
}

/** The same with the links read. One that can't be read is left to the app's own handler. */
export function useDeeplinkHandler(handle: (params: LinkParams) => void) {
  useDeeplinkListener((link) => {
    let params: LinkParams
    try {
      params = getDeeplinkParams(link)
    } catch {
      return
    }
    handle(params)
  })
}
