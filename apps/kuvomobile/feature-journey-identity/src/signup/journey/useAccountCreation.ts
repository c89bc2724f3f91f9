/*
 * Runs the sign-up's requests and moves between its screens. A journey starts by keeping its ID
 * and secret, and polling is switched on after that. Every request goes through attempt, which
 * handles loading, errors and retries in one place. A code request that succeeds also invalidates
 * the screen query, so that the next screen is learnt early. Polling, loading and the state of the
 * code check are set through the shared context.
 */
import { AppsFlyerService } from '@kuvo/data-access-attribution'
import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { AuthModuleUtils, AuthRoutes } from '@kuvo/feature-module-auth'
import {
  AccountCreationJourneyStatus,
  type AccountCreationRecipient,
  type CreateUserInput,
} from '@kuvo/shared-bff-util-documents'
import { identityCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { AccountCreationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { delay, getErrorMessage } from '@kuvo/utils'
import { useQueryClient } from '@tanstack/react-query'
import { ACCOUNT_CREATION_EVENTS } from '../../analytics'
import { codeSenders, codeValidators, requestUser, startJourney } from '../data/accountCreationRequests'
import { GetAccountCreationJourneyScreenUrlQuery } from '../data/useGetAccountCreationScreenQuery'
import { useForceLogin } from '../forceLogin/useForceLogin'
import { useAccountCreationContext } from './AccountCreationContext'
import { useSignUpErrorBoundary } from './SignUpErrorBoundary'

/**
 * What the sign-up’s screens do. Each operation gives the server’s receipt, or null when it failed and the person
 * doesn’t want to try it again; where the sign-up goes on is learnt by polling.
 */
export function useAccountCreation() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const navigation = useKuvoNavigation()
  const { beginStep } = useSignUpErrorBoundary()
  const { setForceEphemeralSecret } = useForceLogin()
  const signUp = useAccountCreationContext()
  const { journeyId, setIsPollingActive, setIsLoading, setCodeCheck } = signUp

  // Repeats the operation until it gives data or the person gives up. Success leaves the loading
  // flag on; a failure turns it off before the person is asked. An operation that resolves to
  // something falsy counts as failed, with an undefined error.
  async function attempt<Data>(operation: () => Promise<Data>) {
    const step = beginStep()
    let isRetry: boolean
    do {
      setIsLoading(true)
      const { data, error } = await outcomeOf(operation())
      if (data) return data
      void AuthModuleUtils.logException(error, `Sign-up - ${getErrorMessage(error)}`)
      // A step that is no longer current ends quietly, without touching flags that may now belong
      // to another.
      if (!step.isCurrent()) return null
      setIsLoading(false)
      isRetry = await step.raise(error)
    } while (isRetry)
    if (step.isCurrent()) {
      setIsPollingActive(false)
      setCodeCheck('none')
    }
    return null
  }

  /** Something has just happened at the server: the next poll needn’t wait for its turn. */
  const pollAtOnce = () =>
    queryClient.invalidateQueries({ queryKey: identityCacheKeys.accountCreationScreen.detail(journeyId) })

  const startAccountCreationJourney = ({ phoneNumber }: { phoneNumber: string }) =>
    attempt(async () => {
      // The order counts: ID and secret are in place before polling starts, two seconds later. A
      // retry runs all of it again, beginning with a new start request.
      const started = await startJourney(gqlClient, phoneNumber, signUp.withPasswordStep)
      signUp.setJourneyId(started.journeyId)
      await setForceEphemeralSecret(started.secret)
      await delay(timeToMilliseconds(2, TIME_UNIT.second))
      setIsPollingActive(true)
      AppSessionMonitor.track(ACCOUNT_CREATION_EVENTS.ACCOUNT_CREATION_STARTED, {
        journeyId: started.journeyId,
        phoneNumber,
      })
      return started.data
    })

  async function sendOtpForAccountCreation(recipient: AccountCreationRecipient, address: string) {
    setIsPollingActive(true)
    const send = codeSenders[recipient]
    if (!send) throw new Error('Invalid recipient type')
    setCodeCheck('none')
    // The async wrapper turns even a synchronous throw into a rejection, which outcomeOf can
    // catch. The unknown recipient above is thrown outside attempt and reaches the caller.
    const data = await attempt(async () => send({ gqlClient, journeyId }, address))
    if (data) {
      signUp.countSentCode()
      void pollAtOnce()
    }
    return data
  }

  async function validateOtpForAccountCreation(recipient: AccountCreationRecipient, code: string) {
    setIsPollingActive(true)
    const validate = codeValidators[recipient]
    if (!validate) throw new Error('Invalid recipient type')
    // Stays at 'checking' after a receipt, which doesn't say whether the code was right; a failure
    // that is given up sets it back to 'none'.
    setCodeCheck('checking')
    const data = await attempt(async () => validate({ gqlClient, journeyId }, code))
    if (data) void pollAtOnce()
    return data
  }

  const createUser = (input: CreateUserInput) =>
    attempt(async () => {
      // While the status is still InProgress, or can't be read, the first error goes on to
      // attempt. With another status, such as CREATING_USER, a receipt is made up here and attempt
      // sees a success.
      try {
        return await requestUser(gqlClient, input, await AppsFlyerService.getUid())
      } catch (error) {
        // Only the answer may have been lost: then the account is on its way, and must not be asked for again.
        if (await isUserRequested().catch(() => false)) return { createUser: { received: true } }
        throw error
      }
    })

  async function isUserRequested() {
    const data = await GetAccountCreationJourneyScreenUrlQuery({ gqlClient, journeyId })
    const status = data?.getAccountCreationJourneyScreen.status
    return status !== undefined && status !== AccountCreationJourneyStatus.InProgress
  }

  const redirectToAccountCreationScreen = (screen: string, params?: object) =>
    navigation.navigate(AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION, { screen, params })

  function handleOnClose() {
    signUp.reset()
    void setForceEphemeralSecret('')
    const start = AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN
    // The screens of the sign-up have a navigator of their own.
    const isAmongSteps = !navigation.getState().routeNames.includes(start)
    // The reset must go to the navigator that knows the start screen: the parent when called from
    // a step, otherwise this one. The start is then its only route, with nothing to go back to.
    const journey = isAmongSteps ? navigation.getParent() : navigation
    journey?.reset({ index: 0, routes: [{ name: start }] })
  }

  function handleRateLimit() {
    setIsPollingActive(false)
    redirectToAccountCreationScreen(AccountCreationRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_MAX_ATTEMPTS_REACHED)
  }

  return {
    startAccountCreationJourney,
    sendOtpForAccountCreation,
    validateOtpForAccountCreation,
    createUser,
    redirectToAccountCreationScreen,
    handleOnClose,
    handleRateLimit,
  }
}

const outcomeOf = <Data>(promise: Promise<Data>) =>
  promise.then(
    (data) => ({ data, error: undefined }),
    (error: unknown) => ({ data: undefined, error }),
  )
