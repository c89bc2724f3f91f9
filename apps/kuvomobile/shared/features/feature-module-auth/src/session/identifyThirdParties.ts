import { AmpliConfig } from '@kuvo/data-access-analytics'
import { CONSUMER_PLATFORM_FEATURE_TOGGLES, getAllToggles, getToggleWithConfig } from '@kuvo/data-access-feature-toggle'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { SprigProvider } from '@kuvo/data-access-surveys'
import type { UserRole } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'
import { isAndroid } from '@kuvo/utils'
import { logException } from '../events/log'

export type Identification = { userId: string; role: UserRole; appVersionUser?: string; user?: unknown }

/** Tells the outside services who is logged in. */
export function identifyThirdParties({ userId, role, appVersionUser, user }: Identification) {
  try {
    AppSessionMonitor.identify(userId)
    SprigProvider({
      environmentId: Envs.SPRIG_ENVIRONMENT_ID || '',
      userId,
      attributes: { country: 'co' },
      sprigEnabledFn: () => getToggleWithConfig(CONSUMER_PLATFORM_FEATURE_TOGGLES.ENABLE_SPRIG, []),
    })
    const toggles = {
      ...getAllToggles({
        client_id: userId,
        platform: isAndroid ? 'android' : 'ios',
        app_version: appVersionUser ?? '',
      }),
    }
    AmpliConfig.AmplitudePropsConfigurator().initializeUser(userId, toggles, role, user)
    AppSessionMonitor.track('SET_TOGGLES', toggles)
  } catch (error) {
    void logException(error, 'Error identifying third parties')
  }
}

/** After a logout they must not take the next person for this one. */
export function forgetThirdParties() {
  AppSessionMonitor.identify('')
  AppSessionMonitor.setProperties({ kuvoSessionId: '' })
  AmpliConfig.AmplitudePropsConfigurator().forgetUser()
  // Its options would name the last person again at the next event.
  SprigProvider({}).userLogout()
}

export const useIdentifyThirdParties = () => identifyThirdParties
