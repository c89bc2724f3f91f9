import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'

export function useUserPassword() {
  // Memoised, the flags would be read once.
  'use no memo'
  return {
    isLoginWithPasswordEnabled: getToggle(IDENTITY_FEATURE_TOGGLES.LOGIN_WITH_PASSWORD_RELEASE),
    isCreatePasswordOnACEnabled: getToggle(IDENTITY_FEATURE_TOGGLES.CREATE_PASSWORD_ON_ACCOUNT_CREATION_RELEASE),
  }
}
