import type { EmailVerificationState } from '@kuvo/shared-email-verification-state'
import {
  FeatureModuleEmailVerificationRoutes,
  FeatureModuleIdentityPhoneValidationRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'

export function useStartEmailVerificationProcess() {
  const navigation = useKuvoNavigation()
  const { status, referenceId } = useSelector(
    (state: { emailVerification: EmailVerificationState }) => state.emailVerification,
  )
  return {
    startEmailVerificationProcess: (params?: object) =>
      navigation.navigate(FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION, params),
    status,
    referenceId,
  }
}

interface CellphoneValidation {
  processId: string
  originStackNavigator?: string
  callbackScreenName?: string
}

export function useStartCellphoneValidationProcess() {
  const navigation = useKuvoNavigation()
  const { FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_STARTED } = FeatureModuleIdentityPhoneValidationRoutes
  return {
    startCellphoneValidationProcess: ({ processId, originStackNavigator, callbackScreenName }: CellphoneValidation) =>
      navigation.navigate(FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_STARTED, {
        processId,
        originStackNavigator,
        callbackScreenName,
        onOtpComplete: () => {},
        onClose() {
          if (!originStackNavigator || !callbackScreenName) return
          navigation.navigate(originStackNavigator, { screen: callbackScreenName })
        },
      }),
  }
}
