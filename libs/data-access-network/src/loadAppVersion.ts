/*
 * Carries the version look-up into the shared state and keeps its failure away from the caller,
 * who gets a resolved promise either way.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { getErrorMessage } from '@kuvo/utils'
import { readAppVersion } from './readAppVersion'

type Dispatch = (action: ReturnType<typeof MAIN_ACTIONS.setAppVersion>) => unknown

/** Notes the installed version and the store's in the main slice. */
export async function loadAppVersion({ dispatch }: { dispatch: Dispatch }) {
  try {
    // The look-up is awaited before anything is dispatched, so a failure leaves the slice as it
    // was, without a half-filled version.
    dispatch(MAIN_ACTIONS.setAppVersion({ ...(await readAppVersion()), codePushVersion: '' }))
  } catch (error) {
    console.error('Error fetching app version data:', error)
    AppSessionMonitor.track('IDENTITY.APP_VERSION_FETCH_FAILED', {
      description: `Error in [loadAppVersion], ${getErrorMessage(error)}`,
      source: 'Unable to fetch app version',
    })
  }
}
