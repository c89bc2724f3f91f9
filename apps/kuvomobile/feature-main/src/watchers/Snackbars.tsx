import { lazyScreen } from '@kuvo/util-navigation'
import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '../store'

const SnackbarHost = lazyScreen(() => import('@kuvo/ui-kit'), 'SnackbarProvider')

/** Floats over the journeys. A browser that is offline can't read it yet, and gets it when the connection is back. */
export function Snackbars() {
  const isConnected = useSelector(({ main }: RootState) => main.networkStatus.isConnected)
  const [isRead, setIsRead] = useState(false)
  useEffect(() => {
    if (isConnected) SnackbarHost.read().then(setIsRead)
  }, [isConnected])
  return isRead ? <SnackbarHost /> : null
}
