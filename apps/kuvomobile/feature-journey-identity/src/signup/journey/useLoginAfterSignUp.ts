/*
 * Logs the owner of a new account in, by password if the sign-up had that step and otherwise by
 * the journey ID. The form is emptied first, the user is stored for later logins, and the redux
 * flags for what follows are set before the login itself. If anything in that chain fails, the
 * flags are taken back, the sign-up is closed and a message says that the account exists.
 */
import { getToggle, IDENTITY_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { authActions, logUser, untilLoginCloses } from '@kuvo/feature-module-auth'
import { useAuth } from '@kuvo/shared-state'
import { snackbar } from '@kuvo/ui-kit'
import { getErrorMessage } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ACCOUNT_CREATION_ERRORS, ACCOUNT_CREATION_EVENTS } from '../../analytics'
import { useNationalIdLoginContext } from '../../login/NationalIdLoginContext'
import { useFinishLogin } from '../../login/useFinishLogin'
import { useForceLogin } from '../forceLogin/useForceLogin'
import { useAccountCreationContext } from './AccountCreationContext'
import { useAccountCreation } from './useAccountCreation'

/**
 * Set as the redirection after login only when the toggle is on and no other redirection is
 * active; `nowhere` takes it back if the login fails.
 */
const creditApplication = {
  active: true,
  screen: 'FEATURE_JOURNEY_ORIGINATIONS',
  params: { screen: 'FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO' },
}
const nowhere = { active: false, screen: '', params: {} }

/** The account exists: its owner comes in without being asked for anything again. */
export function useLoginAfterSignUp() {
  const { t } = useTranslation('feature-journey-identity')
  const dispatch = useDispatch()
  const { loginAfterRedirection } = useAuth()
  const { journeyId, userInfo, phoneNumber, nationalIdInfo, withPasswordStep, reset, setIsLoading } =
    useAccountCreationContext()
  const { password, loginWithPassword } = useNationalIdLoginContext()
  const { doForceLogin } = useForceLogin()
  const { noteLogin, enter } = useFinishLogin()
  const { handleOnClose } = useAccountCreation()

  const doForceLoginWithToken = () =>
    untilLoginCloses(async (during) => {
      // One after the other: the login is noted only once it has succeeded, and the person enters
      // only after that.
      await during(doForceLogin(journeyId))
      await during(noteLogin())
      await enter(during, { isDirect: true })
    })

  async function doForceLoginWithPassword() {
    if (!nationalIdInfo) throw new Error('National ID info is not available')
    const { isLoggedIn, message } = await loginWithPassword({
      username: nationalIdInfo.nationalIdNumber,
      password,
      skipDeviceEnrollmentRedirect: true,
    })
    // A refusal comes back as a result, not as an exception. Throwing it brings both ways of
    // logging in to the same catch.
    if (!isLoggedIn) throw new Error(message || 'The new password was refused')
  }

  return async function logInAfterSignUp() {
    const leadsToCredit =
      getToggle(IDENTITY_FEATURE_TOGGLES.ORIGINATIONS_AFTER_ACCOUNT_CREATION_RELEASE) && !loginAfterRedirection?.active
    // This function keeps the values that it was made with; the form itself is empty from here on.
    reset()
    setIsLoading(true)
    AppSessionMonitor.track(ACCOUNT_CREATION_EVENTS.ACCOUNT_CREATED_SUCCESSFULLY)
    try {
      if (userInfo?.firstName && phoneNumber) {
        // Without a password step the identification is null, even if a national ID was entered.
        // The whole call is skipped when the first name or phone number is missing.
        await logUser({
          userName: userInfo.firstName.trim(),
          phoneNumber,
          identification: withPasswordStep ? (nationalIdInfo?.nationalIdNumber ?? null) : null,
          hasPassword: withPasswordStep,
        })
      }
      dispatch(authActions.setIsAccountCreation(true))
      if (leadsToCredit) dispatch(authActions.setAfterLoginRedirection(creditApplication))
      await (withPasswordStep ? doForceLoginWithPassword() : doForceLoginWithToken())
    } catch (error) {
      // The error ends here and isn't passed on: to the caller, a failed login looks like a
      // finished one.
      AppSessionMonitor.track(`${ACCOUNT_CREATION_ERRORS.FORCE_LOGIN} ${getErrorMessage(error)}`)
      // Whoever logs in next may be somebody else.
      dispatch(authActions.setIsAccountCreation(false))
      if (leadsToCredit) dispatch(authActions.setAfterLoginRedirection(nowhere))
      handleOnClose()
      // Stays until the person is in: nobody should sign up twice.
      snackbar({ description: t('account-created'), position: 'top', duration: 0 })
    }
  }
}
