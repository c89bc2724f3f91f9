/*
 * Gives the screens of the flow their ways out: one step back, or giving up and returning to the
 * place the caller named for that. The target comes from the context, so the hook has to run
 * beneath the provider; elsewhere it would read the context's default names.
 */
import {
  FeatureModuleEmailVerificationRoutes,
  useKuvoNavigation,
  useKuvoRoute,
  useReturnToCaller,
} from '@kuvo/util-navigation'
import { useEmailVerificationContext } from './EmailVerificationContext'

const { EMAIL_VERIFICATION, START_EMAIL_VERIFICATION } = FeatureModuleEmailVerificationRoutes

export function useHandleExit() {
  const { navigationParams } = useEmailVerificationContext()
  const navigation = useKuvoNavigation()
  const returnToCaller = useReturnToCaller(EMAIL_VERIFICATION)
  return {
    isStartScreen: useKuvoRoute().name === START_EMAIL_VERIFICATION,
    handleGoBack: () => navigation.goBack(),
    /** Gives up. What the caller reads stays as it was. */
    handleExit: () =>
      returnToCaller(navigationParams.abortedProcessStackName, navigationParams.abortedProcessScreenName),
  }
}
