import { useEffect, useState } from 'react'
import { applyUpdate, bringUpdate } from './bringUpdate'
import { BLOCKING_TIMEOUT_MS, OTA_DEFAULT_CONFIG, type OtaConfig } from './constants'

export type BannerState = 'downloading' | 'ready'

/**
 * Looks for an update once per start. Whatever isn't restarted into runs at the next start.
 * - `bannerState` with `onRestart` and `onDismiss`: for the banner, none while there is nothing to show
 * - `isBlocking`: the loading screen covers the app
 */
export function useOtaUpdates(config: OtaConfig = OTA_DEFAULT_CONFIG) {
  const [{ mode, version }] = useState(config)
  const [bannerState, setBannerState] = useState<BannerState>()
  const [isBlocking, setIsBlocking] = useState(mode === 'blocking')

  useEffect(() => {
    let isWaiting = mode === 'blocking'
    const letIn = () => {
      isWaiting = false
      setIsBlocking(false)
    }
    const timer = isWaiting ? setTimeout(letIn, BLOCKING_TIMEOUT_MS) : undefined
    const run = async () => {
      const isReady = await bringUpdate({ mode, version }, () => mode === 'soft' && setBannerState('downloading'))
      if (mode === 'soft') setBannerState(isReady ? 'ready' : undefined)
      // After the time limit the person is using the app: the update waits for the next start.
      if (isReady && isWaiting) await applyUpdate(mode)
      clearTimeout(timer)
      letIn()
    }
    run()
    return () => clearTimeout(timer)
  }, [mode, version])

  return {
    bannerState,
    isBlocking,
    onRestart: () => applyUpdate(mode),
    onDismiss: () => setBannerState(undefined),
  }
}
