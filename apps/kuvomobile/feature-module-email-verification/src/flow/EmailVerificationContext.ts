import type { EmailVerificationStatus } from '@kuvo/shared-bff-util-documents'
import { createContext, use } from 'react'
import type { EmailVerificationTargets } from './EmailVerificationParams'

export interface EmailVerificationContextValue {
  /** The last failure, in words for the person. */
  error: string | null
  status: EmailVerificationStatus | ''
  /** A request is running. */
  isPending: boolean
  /** Sends a code, or another one; answers whether it went out. */
  startEmailVerificationProcess: () => Promise<boolean>
  /** Checks a code. The right one ends the flow; the answer is its status, or nothing when nobody could check it. */
  validateEmail: (code: string) => Promise<EmailVerificationStatus | undefined>
  reset: () => void
  setError: (error: string | null) => void
  navigationParams: Required<EmailVerificationTargets>
}

export const EmailVerificationContext = createContext<EmailVerificationContextValue>({
  error: null,
  status: '',
  isPending: false,
  startEmailVerificationProcess: async () => false,
  validateEmail: async () => undefined,
  reset: () => {},
  setError: () => {},
  navigationParams: {
    onSuccessStackName: '',
    onSuccessScreenName: '',
    abortedProcessStackName: '',
    abortedProcessScreenName: '',
  },
})

export const useEmailVerificationContext = () => use(EmailVerificationContext)
