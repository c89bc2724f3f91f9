import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { createContext, type ReactNode, use } from 'react'
import type { SecurityVerificationMethod } from './SecurityVerificationMethod'
import { useSecurityVerificationWithTimeout } from './useSecurityVerificationWithTimeout'

export const DEFAULT_SECURITY_VERIFICATION_CONTEXT_TIMEOUT = timeToMilliseconds(5, TIME_UNIT.minute)

type Shared = Omit<ReturnType<typeof useSecurityVerificationWithTimeout>, 'executeVerification'>

const SecurityVerificationContext = createContext<Shared | undefined>(undefined)

interface SecurityVerificationProviderProps {
  children: ReactNode
  verificationMethod: SecurityVerificationMethod
  timeout?: number
  onTimeout?: (expiredId: string) => void
}

/** One security verification for all screens inside. */
export function SecurityVerificationProvider({
  children,
  verificationMethod,
  timeout = DEFAULT_SECURITY_VERIFICATION_CONTEXT_TIMEOUT,
  onTimeout,
}: SecurityVerificationProviderProps) {
  const { executeVerification: _, ...shared } = useSecurityVerificationWithTimeout(verificationMethod, {
    timeout,
    onTimeout,
    autoGenerateId: true,
  })
  return <SecurityVerificationContext value={shared}>{children}</SecurityVerificationContext>
}

export function useSecurityVerificationContext() {
  const shared = use(SecurityVerificationContext)
  if (!shared) throw new Error('useSecurityVerificationContext must be used within a SecurityVerificationProvider')
  return shared
}
