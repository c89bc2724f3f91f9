import { getToggleValue, getToggleWithConfig, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useAuth } from '@kuvo/shared-state'
import type { ReactNode } from 'react'
import { useFlagArrivals } from '../session/readFlagsFor'
import { getIdleTimeoutMinutes } from './constants'
import { SecureSessionManager } from './SecureSessionManager'
import { TouchWatcher } from './TouchWatcher'
import { useAppCloseLogout } from './useAppCloseLogout'

const { SECURE_SESSION_RELEASE, SECURE_SESSION_IDLE_TIMEOUT_MINUTES_OPERATIONAL } = IDENTITY_FEATURE_TOGGLES

/** Around the whole app: bounds how long a person stays logged in without doing anything. */
export function SecureSessionWrapper({ children }: { children: ReactNode }) {
  // Memoised, the flags would be read once.
  'use no memo'
  useFlagArrivals()
  const { id, isLoggedIn = false } = useAuth()
  const isOn = getToggleValue(SECURE_SESSION_RELEASE, false, { client_id: id ?? 'unknown' })
  const configuration = getToggleWithConfig<{ idleTimeoutMinutes?: number } | null>(
    SECURE_SESSION_IDLE_TIMEOUT_MINUTES_OPERATIONAL,
    { idleTimeoutMinutes: 5 },
  )
  const isRunning = isOn && Boolean(id) && isLoggedIn
  useAppCloseLogout(isOn, isLoggedIn)

  // The same tree in every state: a login must not mount the whole app anew.
  return (
    <>
      {isRunning && (
        <SecureSessionManager idleTimeoutMinutes={getIdleTimeoutMinutes(configuration?.idleTimeoutMinutes)} />
      )}
      <TouchWatcher enabled={isRunning}>{children}</TouchWatcher>
    </>
  )
}
