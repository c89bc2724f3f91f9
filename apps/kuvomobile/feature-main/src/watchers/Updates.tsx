import { OtaLoadingScreen, OtaUpdateBanner, useOtaUpdates } from '@kuvo/feature-ota-updates'

/** Over-the-air updates of the app. */
export function Updates() {
  const { bannerState, isBlocking, onRestart, onDismiss } = useOtaUpdates()
  return (
    <>
      {bannerState && <OtaUpdateBanner state={bannerState} onRestart={onRestart} onDismiss={onDismiss} />}
      {isBlocking && <OtaLoadingScreen />}
    </>
  )
}
