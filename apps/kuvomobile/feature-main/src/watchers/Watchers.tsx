import { loadAppVersion, useNetworkStatus } from '@kuvo/data-access-network'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useAppDispatch } from '../useAppDispatch'
import { Snackbars } from './Snackbars'

/** What goes on beside the screens; the first one stands before it begins. */
export function Watchers() {
  const dispatch = useAppDispatch()
  useNetworkStatus((status) => dispatch(MAIN_ACTIONS.setNetworkStatus(status)))
  useEffect(() => {
    loadAppVersion({ dispatch })
  }, [dispatch])
  return <Snackbars />
}
