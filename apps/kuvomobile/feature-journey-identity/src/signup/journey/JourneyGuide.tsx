import { AccountCreationJourneyScreens as Screens } from '@kuvo/shared-bff-util-documents'
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { type JourneyScreen, useGetAccountCreationScreenQuery } from '../data/useGetAccountCreationScreenQuery'
import { AccountCreationContext, useAccountCreationContext } from './AccountCreationContext'
import { useSignUpErrorBoundary } from './SignUpErrorBoundary'
import { OTP_CONFIRMATION_SCREEN_ROUTES, shouldSkipScreen } from './serverScreens'
import { useAccountCreation } from './useAccountCreation'
import { useAccountCreationRateLimit } from './useAccountCreationRateLimit'
import { useCreateUser } from './useCreateUser'
import { useLoginAfterSignUp } from './useLoginAfterSignUp'
import { useMissedPolls } from './useMissedPolls'

/** Asks the server where the sign-up goes on, and goes there. */
export function JourneyGuide({ children }: { children: ReactNode }) {
  const signUp = useAccountCreationContext()
  const { journeyId, isPollingActive, codeCheck, setIsPollingActive, setIsLoading, setCodeCheck } = signUp
  const { redirectToAccountCreationScreen, handleRateLimit } = useAccountCreation()
  const { leaveSteps } = useSignUpErrorBoundary()
  const { createUserAndStartPolling, isUserRequested } = useCreateUser()
  const logInAfterSignUp = useLoginAfterSignUp()
  const poll = useGetAccountCreationScreenQuery({ isActive: isPollingActive, journeyId })
  // An account that was asked for can only be waited for.
  useMissedPolls(poll, { hasNoWayBack: isUserRequested })
  const { recipient = null, updatedAt = '', status = null } = poll.data ?? {}
  const rateLimit = useAccountCreationRateLimit(`${journeyId} ${recipient} ${signUp.codesSent}`)

  // Where the last answer led that was followed.
  const reached = useRef({ screen: '', updatedAt: '' })

  function handleNavigation(answer: JourneyScreen) {
    if (shouldSkipScreen(answer, reached.current, isPollingActive)) return
    // The server still names its last screen while it creates the user.
    if (isUserRequested() && answer.screen === Screens.FeatureModuleIdentityAccountCreationUniqueProfile) return

    const isCodeWrong = codeCheck === 'checking' && answer.screen === reached.current.screen
    reached.current = answer
    setIsPollingActive(false)
    setIsLoading(false)
    leaveSteps()
    setCodeCheck(isCodeWrong ? 'wrong' : 'none')
    if (isCodeWrong) rateLimit.incrementAttempts()
    else open(answer)
  }

  function open({ screen, recipient }: JourneyScreen) {
    const codeRoute = OTP_CONFIRMATION_SCREEN_ROUTES[screen]
    if (screen === Screens.FeatureJourneyAuthenticatedHome) void logInAfterSignUp()
    else if (screen === Screens.FeatureModuleIdentityEmailInput) {
      redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_EMAIL_INPUT, { isRegister: true })
    } else if (codeRoute) redirectToAccountCreationScreen(codeRoute, { recipient: recipient ?? undefined })
    else if (Object.hasOwn(AccountCreationRoutes, screen)) redirectToAccountCreationScreen(screen)
    // A newer server knows screens that this app doesn’t have.
    else redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_GENERAL_ERROR)
  }

  const onAnswer = useEffectEvent(handleNavigation)
  useEffect(() => {
    if (poll.data && isPollingActive) onAnswer(poll.data)
  }, [poll.data, isPollingActive])

  const onRateLimit = useEffectEvent(handleRateLimit)
  useEffect(() => {
    if (rateLimit.isRateLimited) onRateLimit()
  }, [rateLimit.isRateLimited])

  return (
    <AccountCreationContext
      value={{ ...signUp, ...rateLimit, recipient, updatedAt, status, createUserAndStartPolling }}
    >
      {children}
    </AccountCreationContext>
  )
}
