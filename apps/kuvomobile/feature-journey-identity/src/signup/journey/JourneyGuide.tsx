import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AccountCreationJourneyScreens } from '@kuvo/shared-bff-util-documents'
import { AccountCreationRoutes } from '@kuvo/util-navigation'
import { getErrorMessage } from '@kuvo/utils'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { ACCOUNT_CREATION_ERRORS } from '../../analytics'
import { type JourneyScreen, useGetAccountCreationScreenQuery } from '../data/useGetAccountCreationScreenQuery'
import { AccountCreationContext, useAccountCreationContext } from './AccountCreationContext'
import { useSignUpErrorBoundary } from './SignUpErrorBoundary'
import { OTP_CONFIRMATION_SCREEN_ROUTES, shouldSkipScreen } from './serverScreens'
import { useAccountCreation } from './useAccountCreation'
import { useAccountCreationRateLimit } from './useAccountCreationRateLimit'
import { useCreateUser } from './useCreateUser'
import { useLoginAfterSignUp } from './useLoginAfterSignUp'

/** Failed polls in a row before the person hears of it. */
const MAX_MISSED_POLLS = 3

/** Asks the server where the sign-up goes on, and goes there. */
export function JourneyGuide({ children }: { children: ReactNode }) {
  const signUp = useAccountCreationContext()
  const { journeyId, isPollingActive, codeCheck, setIsPollingActive, setIsLoading, setCodeCheck } = signUp
  const { redirectToAccountCreationScreen, handleRateLimit } = useAccountCreation()
  const { raise, dismiss } = useSignUpErrorBoundary()
  const { createUserAndStartPolling, isUserRequested } = useCreateUser()
  const logInAfterSignUp = useLoginAfterSignUp()
  const poll = useGetAccountCreationScreenQuery({ isActive: isPollingActive, journeyId })
  const { recipient = null, updatedAt = '', status = null } = poll.data ?? {}
  const rateLimit = useAccountCreationRateLimit(`${journeyId} ${recipient} ${signUp.codesSent}`)

  // Where the last answer led that was followed.
  const reached = useRef({ screen: '', updatedAt: '' })
  const missedPolls = useRef(0)

  function handleNavigation(answer: JourneyScreen) {
    missedPolls.current = 0
    if (shouldSkipScreen(answer, reached.current, isPollingActive)) return
    // The server still names its last screen while it creates the user.
    if (isUserRequested() && answer.screen === Screens.FeatureModuleIdentityAccountCreationUniqueProfile) return

    const isCodeWrong = codeCheck === 'checking' && answer.screen === reached.current.screen
    reached.current = answer
    setIsPollingActive(false)
    setIsLoading(false)
    dismiss()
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
    else redirectToAccountCreationScreen(screen)
  }

  async function handleMissedPoll(error: Error) {
    AppSessionMonitor.track(`${ACCOUNT_CREATION_ERRORS.GET_ACCOUNT_CREATION_SCREEN} ${getErrorMessage(error)}`)
    missedPolls.current += 1
    if (missedPolls.current !== MAX_MISSED_POLLS) return
    const isPatient = await raise(error)
    missedPolls.current = 0
    if (isPatient) return
    setIsPollingActive(false)
    setIsLoading(false)
  }

  const onAnswer = useEffectEvent(handleNavigation)
  useEffect(() => {
    if (poll.data && isPollingActive) onAnswer(poll.data)
  }, [poll.data, isPollingActive])

  const onMissedPoll = useEffectEvent(() => poll.error && handleMissedPoll(poll.error))
  useEffect(() => {
    if (poll.errorUpdatedAt) onMissedPoll()
  }, [poll.errorUpdatedAt])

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

const Screens = AccountCreationJourneyScreens
