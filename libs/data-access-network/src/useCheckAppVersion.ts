/*
 * Looks up the app's version once after mounting and hands the result to one component. The state
 * starts as loading with empty strings. A successful look-up replaces it whole, while a failure is
 * logged and only ends the loading.
 */
import { useEffect, useState } from 'react'
import { readAppVersion } from './readAppVersion'

const initialState = {
  isLoading: true,
  appVersionUser: '',
  lastStoreAppVersion: '',
  buildVersion: '',
  updateUrl: '',
  deviceModel: '',
}
type CheckedAppVersion = Omit<typeof initialState, 'buildVersion'> & { buildVersion?: string }

/** The same look-up as at the app's start, for one component. */
export function useCheckAppVersion() {
  const [state, setState] = useState<CheckedAppVersion>(initialState)

  useEffect(() => {
    readAppVersion().then(setState, (error) => {
      console.error('Error fetching app version data:', error)
      setState((before) => ({ ...before, isLoading: false }))
    })
  }, [])

  return state
}
