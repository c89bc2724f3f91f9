import { AuthModuleHooks } from '@kuvo/feature-module-auth'
import { type ReactNode, useState } from 'react'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { AccountCreationContext, emptySignUp, type SignUp, useAccountCreationContext } from './AccountCreationContext'
import { JourneyGuide } from './JourneyGuide'
import { SignUpErrorBoundary } from './SignUpErrorBoundary'

/** Stands around the screens of a sign-up, keeps what they learn, and leads from one to the next. */
export function AccountCreationProvider({ children }: { children: ReactNode }) {
  // What the journey's guide adds below, and what never changes.
  const surroundings = useAccountCreationContext()
  const { reset: resetLogin } = useNationalIdLoginContext()
  const { isCreatePasswordOnACEnabled } = AuthModuleHooks.useUserPassword()
  // The server is told at the start which steps there are: a flag that changes later changes nothing.
  const [withPasswordStep] = useState(isCreatePasswordOnACEnabled)
  const [signUp, setSignUp] = useState(emptySignUp)
  const set = (changes: Partial<SignUp>) => setSignUp((current) => ({ ...current, ...changes }))

  return (
    <AccountCreationContext
      value={{
        ...surroundings,
        ...signUp,
        withPasswordStep,
        setJourneyId: (journeyId) => set({ journeyId }),
        setPhoneNumber: (phoneNumber) => set({ phoneNumber }),
        setEmail: (email) => set({ email }),
        setUserInfo: (userInfo) => set({ userInfo }),
        setNationalIdInfo: (nationalIdInfo) => set({ nationalIdInfo }),
        setIsPollingActive: (isPollingActive) => set({ isPollingActive }),
        setIsLoading: (isLoading) => set({ isLoading }),
        setCodeCheck: (codeCheck) => set({ codeCheck }),
        countSentCode: () => setSignUp((current) => ({ ...current, codesSent: current.codesSent + 1 })),
        reset: () => {
          setSignUp(emptySignUp)
          resetLogin()
        },
      }}
    >
      <SignUpErrorBoundary>
        <JourneyGuide>{children}</JourneyGuide>
      </SignUpErrorBoundary>
    </AccountCreationContext>
  )
}
