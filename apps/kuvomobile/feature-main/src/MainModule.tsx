import { loadAppVersion, useNetworkStatus } from '@kuvo/data-access-network'
import { TraceIdManager } from '@kuvo/data-access-trace-id'
import { OtaLoadingScreen, OtaUpdateBanner, useOtaUpdates } from '@kuvo/feature-ota-updates'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { StatusBar } from 'expo-status-bar'
import { lazy, Suspense, useEffect } from 'react'
import { useMainDeeplinkHandler } from './deeplinks/useMainDeeplinkHandler'
import { Journeys } from './journeys/Journeys'
import { useIsDecided } from './journeys/useJourney'
import { MaintenanceMode } from './screens/MaintenanceMode'
import { MinimumVersion } from './screens/MinimumVersion'
import { NoConnection } from './screens/NoConnection'
import { useNotice } from './start/useNotice'
import { useStart } from './start/useStart'
import { useAppDispatch } from './useAppDispatch'

// The galleries and the developer's page; a production build holds nothing of them.
const DeveloperPages = __DEV__ ? lazy(() => import('./DeveloperPages')) : undefined
const isDeveloperPage = __DEV__ && globalThis.location?.pathname.startsWith('/developer')

/** Everything between the providers and the journeys: the app's watchers, and the pages that stand in for a journey. */
export function MainModule() {
  const dispatch = useAppDispatch()
  const start = useStart()
  const updates = useOtaUpdates()
  useNetworkStatus((status) => dispatch(MAIN_ACTIONS.setNetworkStatus(status)))
  useMainDeeplinkHandler()
  useEffect(() => {
    loadAppVersion({ dispatch })
  }, [dispatch])

  return (
    <>
      <StatusBar style="dark" />
      <TraceIdManager />
      <CurrentPage start={start} />
      {updates.bannerState && (
        <OtaUpdateBanner state={updates.bannerState} onRestart={updates.onRestart} onDismiss={updates.onDismiss} />
      )}
      {updates.isBlocking && <OtaLoadingScreen />}
    </>
  )
}

function CurrentPage({ start }: { start: ReturnType<typeof useStart> }) {
  const notice = useNotice()
  const isDecided = useIsDecided()

  if (DeveloperPages && isDeveloperPage) {
    return (
      <Suspense>
        <DeveloperPages />
      </Suspense>
    )
  }
  if (notice?.kind === 'maintenance') return <MaintenanceMode {...notice} onRetry={notice.lookAgain} />
  if (notice?.kind === 'minimum-version') return <MinimumVersion updateUrl={notice.updateUrl} />
  if (start.isUnreachable) return <NoConnection onRetry={start.retry} />
  // Until it is known who is there, the launch screen stays.
  return isDecided ? <Journeys /> : null
}
