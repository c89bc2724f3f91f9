/*
 * Offers biometric login at the end of a login, then lets the person into the app. The context
 * supplies the kind of sensor and the activation; the kind picks one of three looks from
 * `contents`. Both a successful activation and a skip end in `enter`, while a failed activation
 * stays on this screen, where it can be tried again.
 */
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import {
  AuthModuleHooks,
  AuthModuleUtils,
  BiometricErrorCode,
  BiometricType,
  useBiometricAuthContext,
} from '@kuvo/feature-module-auth'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { MONITOR_EVENTS } from '../analytics'
import { DefaultBiometricAuthContent, FaceAuthContent, TouchIdAuthContent } from './contents'

/** The last step of a login: the offer to come in by fingerprint or face from now on. */
export function EnableBiometric() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'biometrics' })
  const { id = '' } = useAuth()
  const dispatch = useDispatch()
  const { skipBiometrics } = AuthModuleHooks.useBiometricAuth()
  const { biometricType, handleActivationMutation: activation } = useBiometricAuthContext()
  useBackHandlerRemover()
  useEffect(() => {
    AppSessionMonitor.track(MONITOR_EVENTS.FEATURE_JOURNEY_IDENTITY_ENABLE_BIOMETRIC)
  }, [])

  // The person has been logged in all the while; only now may the root leave this journey.
  const enter = () => AuthModuleUtils.markUserAsLoggedIn(dispatch)
  // The refusal is stored before entering, because entering may take this screen away.
  const skip = async () => {
    await skipBiometrics(id)
    await enter()
  }
  const Content = contentOf(biometricType)
  // Closing the system's prompt is a choice and not a failure, so it shows no error.
  const wasCancelled = activation.error?.code === BiometricErrorCode.USER_CANCEL
  return (
    <Content
      isLoading={activation.isPending}
      error={activation.error && !wasCancelled ? t('error') : undefined}
      onActivate={() => activation.mutate(undefined, { onSuccess: enter })}
      onSkipBiometricEnrollment={skip}
    />
  )
}

/**
 * Anything that is neither face nor touch gets the generic wording, so a new type still has a
 * screen.
 */
function contentOf(type: BiometricType) {
  if (type === BiometricType.FACE) return FaceAuthContent
  return type === BiometricType.TOUCH ? TouchIdAuthContent : DefaultBiometricAuthContent
}
