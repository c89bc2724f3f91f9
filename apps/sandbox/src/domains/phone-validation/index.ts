import type { Domain, Person } from '../../core/domain.ts'
import { notFound, refusal } from '../../core/errors.ts'
import { endCheck, moveTo, processOf } from '../orchestrator/processes.ts'
import { checkCode, road, sendCode } from './road.ts'

const OTP_REJECTED = 'PHONE_VALIDATION_OTP_REJECTED'

function find(person: Person, id: string) {
  const process = processOf(person, id, road)
  if (!process) throw notFound('There is no such validation')
  return process
}

/** The check that a phone belongs to the person who borrows. */
export default {
  resolvers: {
    Mutation: {
      resendCellphoneValidationOtp: (_, { ResendCellphoneOtpInput: { validationProcessId } }, { person }) => {
        const process = find(person, validationProcessId)
        if (!['PHONE_VALIDATION_INPUT', 'OTP_VERIFICATION'].includes(process.step)) {
          throw refusal('CONFLICT', 'The validation is over')
        }
        sendCode(process)
        moveTo(process, 'PHONE_VALIDATION_INPUT', { status: 'STARTED' })
        return { validationProcessId }
      },

      validateCellphoneValidationOtp: (_, { ValidateCellphoneOtpInput: { verificationId, otp } }, { person }) => {
        const process = find(person, verificationId)
        // An answer may have been lost.
        if (process.step === 'PHONE_VALIDATION_SUCCESS') return { status: 'SUCCESS' }
        if (['MAX_ATTEMPTS_REACHED', 'RESTRICTED_ENTITY'].includes(process.step)) return { status: 'REJECTED' }
        const reject = (step: string, statusReason: string) =>
          moveTo(process, step, { status: 'REJECTED', statusReason }, OTP_REJECTED)
        switch (checkCode(process, otp)) {
          case 'right':
            moveTo(process, 'PHONE_VALIDATION_SUCCESS', { status: 'SUCCESS' })
            endCheck(process.id, true)
            return { status: 'SUCCESS' }
          case 'expired':
            reject('OTP_VERIFICATION', 'CODE_EXPIRED')
            break
          case 'too-many-attempts':
            reject('MAX_ATTEMPTS_REACHED', 'MAX_ATTEMPTS_REACHED')
            endCheck(process.id, false)
            break
          default:
            reject('OTP_VERIFICATION', 'WRONG_OTP')
        }
        return { status: 'REJECTED' }
      },
    },
  },
} satisfies Domain
