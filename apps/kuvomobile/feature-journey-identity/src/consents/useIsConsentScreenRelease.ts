import { ampli } from '@kuvo/data-access-analytics'
import { CONSUMER_PLATFORM_FEATURE_TOGGLES, getToggle } from '@kuvo/data-access-feature-toggle'
import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'

/** Whether people see what the two companies offer and ask for before they identify themselves. */
export function useIsConsentScreenRelease() {
  // Memoised, the flag would be read once.
  'use no memo'
  const appVersionUser = useSelector((state: SharedState) => state.main.appVersion.appVersionUser)
  const deviceId = ampli.client.getDeviceId() ?? ''
  return {
    isConsentScreenRelease: getToggle(CONSUMER_PLATFORM_FEATURE_TOGGLES.CF_CONSENT_SCREENS_RELEASE, false, {
      deviceId,
      appVersionUser,
    }),
  }
}
