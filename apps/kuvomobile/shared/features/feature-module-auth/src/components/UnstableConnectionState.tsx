import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { UnstableConnection } from '@kuvo/ui-components'
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { AUTH_EVENTS } from '../events/AUTH_EVENTS'
import { logEvent } from '../events/log'
import type { AppState } from '../types'

interface UnstableConnectionStateProps {
  title: string
  description: string
}

/** Shown while the app can't count on its connection; each change of the connection is reported. */
export function UnstableConnectionState(props: UnstableConnectionStateProps) {
  useHideSplashScreen()
  const isConnected = useSelector((state: AppState) => state.main.networkStatus.isConnected)
  useEffect(() => {
    logEvent(AUTH_EVENTS.INTERNET_CONNECTION, { isConnected })
  }, [isConnected])
  return <UnstableConnection {...props} isConnected={isConnected} />
}
