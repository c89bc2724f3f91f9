import { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import type { EmailVerificationState } from '@kuvo/shared-email-verification-state'
import { FeatureModuleEmailVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useSelector } from 'react-redux'
import type { SecurityVerificationRequest } from './SecurityVerificationRequest'

export function useEmailVerificationHandler() {
  const navigation = useKuvoNavigation()
  const last = useSelector((state: { emailVerification: EmailVerificationState }) => state.emailVerification)
  return {
    execute: ({ id, type: _, ...request }: SecurityVerificationRequest) =>
      navigation.navigate(FeatureModuleEmailVerificationRoutes.EMAIL_VERIFICATION, { referenceId: id, ...request }),
    isValidated: (id: string) => last.referenceId === id && last.status === EmailVerificationStatus.Validated,
  }
}
