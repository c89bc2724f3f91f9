import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { PhoneValidationModuleGql } from './PhoneValidationModuleGql'

interface Validation {
  gqlClient: GqlClient
  verificationId: string
  otp: string
}

/** A refused code is an answer too: only the status "SUCCESS" means that the phone is this person's. */
export async function validateCellphoneOtp({ gqlClient, ...ValidateCellphoneOtpInput }: Validation) {
  const answer = await request(gqlClient, PhoneValidationModuleGql.VALIDATE_CELLPHONE_OTP_MUTATION, {
    variables: { ValidateCellphoneOtpInput },
    failure: 'Error validating cellphone OTP',
  })
  return answer.validateCellphoneValidationOtp.status
}
