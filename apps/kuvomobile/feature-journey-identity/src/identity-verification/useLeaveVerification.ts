import { IdentityVerificationHooks, setIdentityVerification } from '@kuvo/feature-identity-verification'
import { IdentityVerificationResult } from '@kuvo/shared-state'
import { FeatureIdentityVerificationRoutes, useReturnToCaller } from '@kuvo/util-navigation'
import { useDispatch } from 'react-redux'

/** The ways back to the screen that asked for the verification. */
export function useLeaveVerification() {
  const dispatch = useDispatch()
  const returnToCaller = useReturnToCaller(FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_VERIFICATION)
  const stack = IdentityVerificationHooks.useVerificationProcessSelector((process) => process.originStackNavigator)
  const screen = IdentityVerificationHooks.useVerificationProcessSelector((process) => process.callbackScreenName)
  const leave = () => returnToCaller(stack, screen)
  return {
    /** What is known so far stays as it is: the server may still decide. */
    leave,
    abandon() {
      dispatch(setIdentityVerification({ active: false, result: IdentityVerificationResult.ABANDONED }))
      leave()
    },
  }
}
