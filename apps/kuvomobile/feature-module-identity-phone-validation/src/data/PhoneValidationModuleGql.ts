/*
 * Holds the two mutations for codes sent to a phone: one sends another code and returns the
 * process it belongs to, the other checks a code and returns just its status.
 */
import { gql } from '@kuvo/shared-bff-util-documents'

export const PhoneValidationModuleGql = {
  RESEND_CELLPHONE_OTP_MUTATION: gql(`
  mutation ResendCellphoneValidationOtp($ResendCellphoneOtpInput: ResendCellphoneOtpInput!) {
    resendCellphoneValidationOtp(ResendCellphoneOtpInput: $ResendCellphoneOtpInput) {
      validationProcessId
    }
  }
`),
  VALIDATE_CELLPHONE_OTP_MUTATION: gql(`
  mutation ValidateCellphoneValidationOtp($ValidateCellphoneOtpInput: ValidateCellphoneOtpInput!) {
    validateCellphoneValidationOtp(ValidateCellphoneOtpInput: $ValidateCellphoneOtpInput) {
      status
    }
  }
`),
}
