import CookieManager from '@preeternal/react-native-cookie-manager'
import { useEffect, useState } from 'react'

/**
 * All pages have one jar for their cookies, and the browser's own private mode would empty it: whoever pays at their
 * bank on a page below would be logged out there. So only this page's cookies go, before it opens and once it closes.
 */
export function usePrivacy(uri: string, isPrivate = false) {
  const [isReady, setReady] = useState(!isPrivate)
  useEffect(() => {
    if (!isPrivate) return
    void forget(uri).then(() => setReady(true))
    return () => void forget(uri)
  }, [uri, isPrivate])
  return { isReady, settings: { cacheEnabled: !isPrivate, saveFormDataDisabled: isPrivate } }
}

async function forget(uri: string) {
  try {
    const names = Object.keys(await CookieManager.get(uri))
    await Promise.all(names.map((name) => CookieManager.clearByName(uri, name)))
  } catch {
    // Browsers of old phones can't; the next logout empties the jar.
  }
}
