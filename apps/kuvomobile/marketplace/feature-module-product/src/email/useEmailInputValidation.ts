import { useState } from 'react'
import { CLIENT_ACCOUNT_STATUS_REASON, type ClientAccount, type EmailValidation } from './accounts'

export const EMAIL_INPUT_STATE_VALUES = { IDLE: 'IDLE', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const
export type EmailInputState = keyof typeof EMAIL_INPUT_STATE_VALUES

const VALID_EMAIL_REGEX = /^[^\s@"(),:;<>[\]\\]+@([a-z0-9-]+\.)+[a-z]{2,}$/i

export const looksLikeEmail = (text: string) => VALID_EMAIL_REGEX.test(text)

const errors = 'email-validation-modal.email-input.errors'
const EMAIL_ERROR_MESSAGE_BY_REASON = {
  [CLIENT_ACCOUNT_STATUS_REASON.EMAIL_INVALID]: `${errors}.invalid-email`,
  [CLIENT_ACCOUNT_STATUS_REASON.DUPLICATED]: `${errors}.duplicated`,
} as const

const INVALID_FORMAT = `${errors}.invalid-format` as const
type Message =
  (typeof EMAIL_ERROR_MESSAGE_BY_REASON)[keyof typeof EMAIL_ERROR_MESSAGE_BY_REASON] | typeof INVALID_FORMAT
interface Verdict {
  /** The key of a text, or none. */
  errorMessage: Message | ''
  inputState: EmailInputState
}

const { IDLE, SUCCESS, ERROR } = EMAIL_INPUT_STATE_VALUES
const fine: Verdict = { errorMessage: '', inputState: SUCCESS }
const wrong = (errorMessage: Message): Verdict => ({ errorMessage, inputState: ERROR })

/** What an e-mail field shows of an address, from its form to what the server knows of it. */
export function useEmailInputValidation() {
  const [verdict, setVerdict] = useState<Verdict>({ errorMessage: '', inputState: IDLE })
  return {
    ...verdict,
    /** Gives whether it looks like an address. */
    checkEmailInput(text: string) {
      const isValid = looksLikeEmail(text)
      setVerdict(isValid ? fine : wrong(INVALID_FORMAT))
      return isValid
    },
    checkAccountEmailStatus(status?: ClientAccount['status']) {
      const { reason } = status ?? {}
      const isOfEmail = reason === 'EMAIL_INVALID' || reason === 'DUPLICATED'
      setVerdict(isOfEmail ? wrong(EMAIL_ERROR_MESSAGE_BY_REASON[reason]) : fine)
    },
    /** A good verdict leaves what an earlier check found. */
    checkNewEmailStatus(status?: EmailValidation['email']) {
      if (status?.isUsed) setVerdict(wrong(EMAIL_ERROR_MESSAGE_BY_REASON.DUPLICATED))
      if (!status?.isValid) setVerdict(wrong(EMAIL_ERROR_MESSAGE_BY_REASON.EMAIL_INVALID))
    },
  }
}
