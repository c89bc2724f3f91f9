import type { AppDispatch, AppState } from '../types'
import { doLogOut } from './doLogOut'
import { leaveSession } from './leaveSession'
import { changeSession, currentSession, isSessionOpen } from './session'

/** A login that could not be finished leaves nobody logged in, unless somebody else is by now. */
export const abandonSession =
  (session: number) =>
  async (dispatch: AppDispatch, getState: () => AppState): Promise<void> => {
    if (session !== currentSession()) return
    // The store is filled last. Before that, what somebody had begun as a guest stays for their next try.
    if (getState().auth.id) await dispatch(doLogOut({ isIntentional: true }))
    else if (isSessionOpen()) await leaveSession()
    else changeSession()
  }

let closings = 0

/** Whoever leaves a login ends it, however far it is. Somebody who is logged in by now stays so. */
export const closeLogin =
  () =>
  async (dispatch: AppDispatch, getState: () => AppState): Promise<void> => {
    if (getState().auth.isLoggedIn) return
    closings += 1
    await dispatch(abandonSession(currentSession()))
  }

class LoginClosed extends Error {}

/** Awaits a step of a login. */
export type During = <Result>(step: Promise<Result>) => Promise<Result>

/**
 * Runs the steps of a login, each awaited with `during`: `await during(checkPassword())`. Once the login is closed, the
 * step under way is the last: nothing that follows it happens, no failure is handled, and there is no result.
 */
export async function untilLoginCloses<Result>(
  steps: (during: During) => Promise<Result>,
  handleFailure: (error: unknown, during: During) => Promise<Result> = (error) => Promise.reject(error),
) {
  const begun = closings
  const assertOpen = () => {
    if (begun !== closings) throw new LoginClosed()
  }
  const during: During = (step) => step.finally(assertOpen)
  try {
    return await steps(during).catch((error) => {
      assertOpen()
      return handleFailure(error, during)
    })
  } catch (error) {
    if (error instanceof LoginClosed) return undefined
    throw error
  }
}
