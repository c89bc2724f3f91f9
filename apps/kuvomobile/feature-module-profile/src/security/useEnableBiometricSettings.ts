import { ampli } from '@kuvo/data-access-analytics'
import { AuthModuleHooks, BiometricError, BiometricErrorCode, useBiometricAuthContext } from '@kuvo/feature-module-auth'
import { snackbar } from '@kuvo/ui-kit'
import { FeatureJourneyProfileCfRoutes, FeatureProfileRoutes } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

const changesOfMind: string[] = [BiometricErrorCode.USER_CANCEL, BiometricErrorCode.SYSTEM_CANCEL]

/** Switches login by fingerprint or face on and off for this person on this phone. */
export function useEnableBiometricSettings() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'security-and-privacy' })
  const { biometricIsNotSupported, handleActivationMutation: activation } = useBiometricAuthContext()
  const disabling = AuthModuleHooks.useDisableBiometrics()

  function onError(error: Error) {
    if (error instanceof BiometricError && changesOfMind.includes(error.code)) return
    snackbar({ description: t('biometrics.not-changed') })
  }

  function handleBiometricToggle({ isEnable, isCF }: { isEnable: boolean; isCF: boolean }) {
    ampli.selectActivateBiometric({
      screenName: isCF
        ? FeatureJourneyProfileCfRoutes.SECURITY_AND_PRIVACY_CF
        : FeatureProfileRoutes.FEATURE_MODULE_PROFILE_SECURITY_AND_PRIVACY,
      toggleStatus: isEnable ? 'ON' : 'OFF',
    })
    if (isEnable) activation.mutate(undefined, { onError })
    else disabling.mutate(undefined, { onError })
  }

  return { biometricIsNotSupported, handleBiometricToggle, isLoading: activation.isPending || disabling.isPending }
}
