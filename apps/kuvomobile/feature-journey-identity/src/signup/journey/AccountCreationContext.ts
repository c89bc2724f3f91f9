import { authActions } from '@kuvo/feature-module-auth'
import type { AccountCreationJourneyStatus, AccountCreationRecipient } from '@kuvo/shared-bff-util-documents'
import { createContext, use } from 'react'
import type { NationalIdInfo } from '../../login/NationalIdLoginContext'

export type UserInfo = { firstName: string; middleNames?: string; firstLastName: string; secondLastName: string }

/** What became of the code that was typed last. */
export type CodeCheck = 'none' | 'checking' | 'wrong'

/** What a person has told us, and what we are waiting for. */
export const emptySignUp = {
  journeyId: '',
  /** In the international form. */
  phoneNumber: '',
  email: '',
  userInfo: null as UserInfo | null,
  nationalIdInfo: null as NationalIdInfo | null,
  isPollingActive: false,
  isLoading: false,
  codeCheck: 'none' as CodeCheck,
  codesSent: 0,
}

export type SignUp = typeof emptySignUp

const nothing = () => {}

/** For readers outside of the sign-up. */
const outside = {
  ...emptySignUp,
  setJourneyId: nothing as (journeyId: string) => void,
  setPhoneNumber: nothing as (phoneNumber: string) => void,
  setEmail: nothing as (email: string) => void,
  setUserInfo: nothing as (userInfo: UserInfo) => void,
  setNationalIdInfo: nothing as (nationalIdInfo: NationalIdInfo) => void,
  setIsPollingActive: nothing as (isPollingActive: boolean) => void,
  setIsLoading: nothing as (isLoading: boolean) => void,
  setCodeCheck: nothing as (codeCheck: CodeCheck) => void,
  countSentCode: nothing,
  /** Forgets all that was typed, the password and the consents too. */
  reset: nothing,
  setAfterLoginRedirection: authActions.setAfterLoginRedirection,

  /** Too many codes were wrong. */
  isRateLimited: false,
  attemptsLeft: 0,
  incrementAttempts: nothing,

  /** From the last answer of the server, which leads the way. */
  recipient: null as AccountCreationRecipient | null,
  updatedAt: '',
  status: null as AccountCreationJourneyStatus | null,

  withPasswordStep: false,
  /** Creates the account: once for each sign-up, however often it is called. */
  createUserAndStartPolling: async () => {},
}

export const AccountCreationContext = createContext(outside)

export const useAccountCreationContext = () => use(AccountCreationContext)
