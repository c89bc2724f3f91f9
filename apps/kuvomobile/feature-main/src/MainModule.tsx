import { TraceIdManager } from '@kuvo/data-access-trace-id'
import { readFlags } from '@kuvo/feature-module-auth'
import { OTA_DEFAULT_CONFIG } from '@kuvo/feature-ota-updates'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { afterFirstScreen } from '@kuvo/utils'
import { useEffect, useState } from 'react'
import { useMainDeeplinkHandler } from './deeplinks/useMainDeeplinkHandler'
import { EarlyHome } from './journeys/EarlyHome'
import { Journeys, useIsFirstRead } from './journeys/Journeys'
import { useIsDecided } from './journeys/useJourney'
import { MaintenanceMode } from './screens/MaintenanceMode'
import { MinimumVersion } from './screens/MinimumVersion'
import { NoConnection } from './screens/NoConnection'
import { useNotice } from './start/useNotice'
import { useStart } from './start/useStart'
import { useAppDispatch } from './useAppDispatch'
import { Engagement } from './watchers/Engagement'
import { OfflineNotice } from './watchers/OfflineNotice'
import { RouteStatusBar } from './watchers/RouteStatusBar'
import { Updates } from './watchers/Updates'
import { Watchers } from './watchers/Watchers'

/** Everything between the providers and the journeys: the app's watchers, and the pages that stand in for a journey. */
export function MainModule() {
  const isSettled = useIsSettled()
  useMainDeeplinkHandler()

  return (
    <>
      <RouteStatusBar />
      <TraceIdManager />
      <CurrentPage isSettled={isSettled} />
      {isSettled && <Watchers />}
      {/* An update that nobody may start without is looked for at once. */}
      {(isSettled || OTA_DEFAULT_CONFIG.mode === 'blocking') && <Updates />}
    </>
  )
}

function useIsSettled() {
  const [isSettled, setSettled] = useState(false)
  useEffect(() => void afterFirstScreen().then(() => setSettled(true)), [])
  return isSettled
}

function CurrentPage({ isSettled }: { isSettled: boolean }) {
  const dispatch = useAppDispatch()
  const notice = useNotice()
  const start = useStart(notice !== undefined)
  const isDecided = useIsDecided()
  const isFirstRead = useIsFirstRead(isDecided)
  useEffect(() => {
    if (isDecided) dispatch(MAIN_ACTIONS.setAppLoaded())
  }, [isDecided, dispatch])

  // In production the bundler drops this with everything that it loads.
  if (__DEV__ && globalThis.location?.pathname.startsWith('/developer')) {
    const { DeveloperSite } = require('./developer/pages') as typeof import('./developer/pages')
    return <DeveloperSite />
  }
  if (notice?.kind === 'maintenance') return <MaintenanceMode {...notice} onRetry={readFlags} />
  if (notice?.kind === 'minimum-version') return <MinimumVersion updateUrl={notice.updateUrl} />
  if (!isDecided && start.isUnreachable) return <NoConnection onRetry={start.retry} />
  if (!isDecided || !isFirstRead) return <EarlyHome />
  return (
    <>
      <Journeys />
      {isSettled && <OfflineNotice />}
      <Engagement />
    </>
  )
}
