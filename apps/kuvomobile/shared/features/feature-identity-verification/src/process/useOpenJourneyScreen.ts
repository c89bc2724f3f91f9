import { FeatureIdentityVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { CommonActions } from '@react-navigation/native'

const { FEATURE_MODULE_IDENTITY_VERIFICATION } = FeatureIdentityVerificationRoutes

/** Shows a screen of the verification in place of the one before: nobody goes back to a photo that was sent. */
export function useOpenJourneyScreen() {
  const navigation = useKuvoNavigation()
  return (screen: string) => {
    const stack = navigation.getState().routes.find(({ name }) => name === FEATURE_MODULE_IDENTITY_VERIFICATION)?.state
    if (stack?.key) {
      navigation.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: screen }] }), target: stack.key })
    } else navigation.navigate(FEATURE_MODULE_IDENTITY_VERIFICATION, { screen })
  }
}
