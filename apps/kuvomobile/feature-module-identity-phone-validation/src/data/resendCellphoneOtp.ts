import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { PhoneValidationModuleGql } from './PhoneValidationModuleGql'

interface Resending {
  gqlClient: GqlClient
  referenceId: string
  validationProcessId: string
}

/** Sends another code. The answer names the process to which that one belongs. */
export async function resendCellphoneOtp({ gqlClient, ...ResendCellphoneOtpInput }: Resending) {
  const answer = await request(gqlClient, PhoneValidationModuleGql.RESEND_CELLPHONE_OTP_MUTATION, {
    variables: { ResendCellphoneOtpInput },
    failure: 'Error resending cellphone OTP',
  })
  return answer.resendCellphoneValidationOtp
}
