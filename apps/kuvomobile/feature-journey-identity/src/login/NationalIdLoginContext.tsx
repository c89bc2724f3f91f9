import { type AppDispatch, closeLogin } from '@kuvo/feature-module-auth'
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useLegalConsent } from '../consents/LegalConsentContext'
import { type PasswordLogin, type PasswordLoginResult, usePasswordLogin } from './usePasswordLogin'

export type NationalIdInfo = { nationalIdType: string; nationalIdNumber: string }

export type NationalIdLoginContextValue = {
  nationalIdInfo?: NationalIdInfo
  setNationalIdInfo: (info: NationalIdInfo) => void
  /** Whether the person of `nationalIdInfo` has a password; unset while nobody has asked. */
  hasPassword?: boolean
  setHasPassword: (hasPassword: boolean | undefined) => void
  /** In the international form: the code goes there. */
  phoneNumber: string
  setPhoneNumber: (phoneNumber: string) => void
  /** The new password, on its way from its form to the screen that sends it. */
  password: string
  setPassword: (password: string) => void
  creatingPasswordOnLogin: boolean
  setCreatingPasswordOnLogin: (isCreating: boolean) => void
  /** What the page for a lost connection tries again. */
  retry?: () => unknown
  setRetry: (retry: () => unknown) => void
  /** A password is being checked. */
  isLoading: boolean
  /** Ends a login that is under way: nothing that it still brings changes anything. */
  close: () => void
  /** Closes the login and forgets all that was typed, the accepted consents too: whoever comes next starts empty. */
  reset: () => void
  loginWithPassword: (login: PasswordLogin) => Promise<PasswordLoginResult>
}

/** For readers outside of the journey. */
const nobody: NationalIdLoginContextValue = {
  setNationalIdInfo: () => {},
  setHasPassword: () => {},
  phoneNumber: '',
  setPhoneNumber: () => {},
  password: '',
  setPassword: () => {},
  creatingPasswordOnLogin: false,
  setCreatingPasswordOnLogin: () => {},
  setRetry: () => {},
  isLoading: false,
  close: () => {},
  reset: () => {},
  loginWithPassword: async () => ({ isLoggedIn: false, message: '' }),
}

const NationalIdLoginContext = createContext(nobody)

export const useNationalIdLoginContext = () => use(NationalIdLoginContext)

/** For the screens on which a login begins: whoever leaves them, in whichever way, has closed it. */
export function useClosesLogin() {
  const { close } = useNationalIdLoginContext()
  const leave = useEffectEvent(close)
  useEffect(() => () => leave(), [])
}

const initial = {
  nationalIdInfo: undefined as NationalIdInfo | undefined,
  hasPassword: undefined as boolean | undefined,
  phoneNumber: '',
  password: '',
  creatingPasswordOnLogin: false,
  retry: undefined as (() => unknown) | undefined,
}

/** What one screen of the login, or of the sign-up, learns for the next. */
export function NationalIdLoginProvider({ children }: { children: ReactNode }) {
  const { reset: resetConsents } = useLegalConsent()
  const { loginWithPassword, isLoading, stopWaiting } = usePasswordLogin()
  const dispatch = useDispatch<AppDispatch>()
  const [values, setValues] = useState(initial)
  const set = (changes: Partial<typeof initial>) => setValues((current) => ({ ...current, ...changes }))

  function close() {
    stopWaiting()
    void dispatch(closeLogin())
  }

  const value: NationalIdLoginContextValue = {
    ...values,
    // Another person may have another answer.
    setNationalIdInfo: (nationalIdInfo) => set({ nationalIdInfo, hasPassword: undefined }),
    setHasPassword: (hasPassword) => set({ hasPassword }),
    setPhoneNumber: (phoneNumber) => set({ phoneNumber }),
    setPassword: (password) => set({ password }),
    setCreatingPasswordOnLogin: (creatingPasswordOnLogin) => set({ creatingPasswordOnLogin }),
    setRetry: (retry) => set({ retry }),
    isLoading,
    close,
    reset: () => {
      close()
      setValues(initial)
      resetConsents()
    },
    loginWithPassword,
  }
  return <NationalIdLoginContext value={value}>{children}</NationalIdLoginContext>
}
