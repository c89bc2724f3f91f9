import { AuthRoutes, NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import type { useKuvoNavigation } from '@kuvo/util-navigation'
import { AuthAmplitudeErrors } from '../analytics'

type StartFailure = {
  navigation?: Pick<ReturnType<typeof useKuvoNavigation>, 'navigate'>
  error: boolean
  isConnected: boolean
  description?: string
}

/** After a failed request for a login code: the screen that says why. */
export function handleStartLoginErrors({ navigation, error, isConnected, description }: StartFailure) {
  if (!isConnected) {
    navigation?.navigate(AuthRoutes.FEATURE_MODULE_IDENTITY_NETWORK_ISSUES, {
      ampliParams: { error: AuthAmplitudeErrors.INTERNET_CONNECTION },
    })
  } else if (error) {
    navigation?.navigate(AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN, {
      screen: NationalIdLoginRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_INTERNAL_ERROR,
      params: { ampliParams: { error: description } },
    })
  }
}
