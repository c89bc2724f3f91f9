import { AuthRoutes, type NationalIdLoginRoutes } from '@kuvo/feature-module-auth'
import { useKuvoNavigation } from '@kuvo/util-navigation'

export type OpenLoginScreen = (
  screen: keyof typeof NationalIdLoginRoutes,
  ampliParams?: Record<string, string | undefined>,
) => void

/** Opens a screen of the national-id login from anywhere in the journey, also from around its navigator. */
export function useOpenLoginScreen(): OpenLoginScreen {
  const navigation = useKuvoNavigation()
  return (screen, ampliParams) =>
    navigation.navigate(AuthRoutes.FEATURE_JOURNEY_IDENTITY, {
      screen: AuthRoutes.FEATURE_MODULE_IDENTITY_NATIONAL_ID_LOGIN,
      params: { screen, params: ampliParams && { ampliParams } },
    })
}
