import { snackbarManager } from '@kuvo/ui-kit'
import { lazyScreen } from '@kuvo/util-navigation'
import { NavigationContainerRefContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '../store'

const SnackbarHost = lazyScreen(() => import('@kuvo/ui-kit'), 'SnackbarProvider')

/** Floats over the journeys. A browser that is offline can't read it yet, and gets it when the connection is back. */
export function Snackbars() {
  const isConnected = useSelector(({ main }: RootState) => main.networkStatus.isConnected)
  const [isRead, setIsRead] = useState(false)
  const container = use(NavigationContainerRefContext)
  useEffect(() => container?.addListener('state', () => snackbarManager.goOn()), [container])
  useEffect(() => {
    if (isConnected) SnackbarHost.read().then(setIsRead)
  }, [isConnected])
  return isRead ? <SnackbarHost /> : null
}
