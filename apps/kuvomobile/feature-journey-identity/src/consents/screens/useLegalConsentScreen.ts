/*
 * Works out which screen follows each consent step and returns its names, leaving the navigation
 * to the caller. When registering, the products lead to the data policy and that to the cellphone
 * input. When logging in, the products lead to the national id, and the data policy to the
 * password or the one-time code.
 */
import { AuthModuleHooks, AuthRoutes, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'

type FollowUp = { stack: string; screen: string; params?: object }

/** Where the consent screens lead. */
export function useLegalConsentScreen(isRegister: boolean) {
  const { isLoginWithPasswordEnabled, isCreatePasswordOnACEnabled } = AuthModuleHooks.useUserPassword()
  // Of the id that was just typed: nobody is remembered any more.
  const { hasPassword } = useNationalIdLoginContext()

  return {
    // The registration passes isRegister on, because the data policy screen takes its absence for
    // a login.
    getKuvoProductFollowUpScreen: (): FollowUp =>
      isRegister
        ? {
            stack: AuthRoutes.FEATURE_JOURNEY_IDENTITY,
            screen: AuthRoutes.FEATURE_MODULE_IDENTITY_DATA_POLICY_TREATMENT,
            params: { isRegister: true },
          }
        : {
            stack: AuthRoutes.FEATURE_JOURNEY_IDENTITY,
            screen: AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN,
          },

    getDataPolicyFollowUpScreen(): FollowUp {
      if (isRegister) {
        return {
          stack: AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION,
          screen: AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_CELLPHONE_INPUT,
        }
      }
      // A password is needed, and one of the two toggles. With a password and only
      // isCreatePasswordOnACEnabled on, the password screen follows; without a password it is the
      // code, whatever the toggles say.
      const entersPassword = hasPassword && (isLoginWithPasswordEnabled || isCreatePasswordOnACEnabled)
      return {
        stack: AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN,
        screen: entersPassword
          ? NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_PASSWORD_INPUT
          : NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_OTP_CONFIRMATION,
      }
    },
  }
}
