import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { AuthModuleHooks, AuthModuleUtils, AuthRoutes, type During } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'
import { useOffersBiometrics } from '../biometrics/useOffersBiometrics'
import { useLegalConsent } from '../consents/LegalConsentContext'
import { useSecureDeviceEnrollmentRedirect } from './useSecureDeviceEnrollmentRedirect'

type Entering = {
  /** Nothing is offered between the login and the person’s home. */
  isDirect?: boolean
}

/** What every login has in common once the backend knows who the person is. */
export function useFinishLogin() {
  const dispatch = useDispatch()
  const navigation = useKuvoNavigation()
  const { storeConsents } = useLegalConsent()
  const { registerDevice } = AuthModuleHooks.useRegisterSecureDeviceFactory()
  const { redirectToEnrollmentBannerIfEligible } = useSecureDeviceEnrollmentRedirect()
  const offersBiometrics = useOffersBiometrics()

  /** Neither consents nor device may hold up the login, or fail it. */
  async function noteLogin() {
    void storeConsents()
    registerDevice().catch((error) => void AuthModuleUtils.logException(error, 'Error registering the device'))
    await AppStorage.setItem(StorageKeys.LAST_LOGIN_DATE, new Date().toUTCString())
  }

  /** The root then shows the person’s own journey; an offer of this journey has to come before. */
  async function enter(during: During, { isDirect = false }: Entering = {}) {
    if (!isDirect) {
      await redirectToEnrollmentBannerIfEligible(during)
      if (await during(offersBiometrics())) {
        navigation.navigate(AuthRoutes.FEATURE_JOURNEY_IDENTITY, {
          screen: AuthRoutes.FEATURE_MODULE_IDENTITY_ENABLE_BIOMETRIC,
        })
        return
      }
    }
    await during(AuthModuleUtils.markUserAsLoggedIn(dispatch))
  }

  return { noteLogin, enter }
}
