/*
 * Cache keys under the auth scope, built by `keys` on a shared `all()`, so that
 * `authCacheKeys.all()` is a prefix of each of them.
 */
import { type KeyPart, keys } from './keys'
import { QUERY_KEY_SCOPES } from './QUERY_KEY_SCOPES'

const all = (): KeyPart[] => [QUERY_KEY_SCOPES.AUTH]
const detail = (id: KeyPart) => [id]

export const authCacheKeys = {
  all,
  userLoginInformation: keys(all, 'user-login-information', { details: detail }),
  userSecureDevice: keys(all, 'user-secure-device'),
  isBiometricEnabled: keys(all, 'is-biometric-enabled'),
  isBiometricsActivationBannerDismissed: keys(all, 'is-biometrics-activation-banner-dismissed', { detail }),
  isDeviceEnrollmentBannerDismissed: keys(all, 'is-device-enrollment-banner-dismissed', { detail }),
  userHasPassword: keys(all, 'user-has-password', { detail }),
  isDeviceEnrolledForCurrentUser: {
    // Written by hand because there is no group key here: one device's entry can be reached, or
    // the whole scope, but nothing between.
    detail: (deviceId: KeyPart) => [...all(), 'is-device-enrolled-for-current-user', deviceId],
  },
  secureDeviceIdvType: keys(all, 'secure-device-idv-type'),
}
