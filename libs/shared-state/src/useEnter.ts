import { useDispatch } from 'react-redux'
import { AUTH_ACTIONS } from './actions/AUTH_ACTIONS'
import type { AfterLoginRedirection } from './slices/auth'

/** The ways out of the guest's journey: to one's account, or to a new one. */
export function useEnter() {
  const dispatch = useDispatch()
  return {
    /** For what needs an account, of which nobody knows whether they have one. They come back to where they were. */
    enter(back?: Omit<AfterLoginRedirection, 'active'>) {
      if (back) dispatch(AUTH_ACTIONS.setAfterLoginRedirection({ active: true, ...back }))
      dispatch(AUTH_ACTIONS.doChoose())
    },
    logIn() {
      dispatch(AUTH_ACTIONS.doLogin())
      dispatch(AUTH_ACTIONS.undoRegister())
    },
    signUp() {
      dispatch(AUTH_ACTIONS.doLogin())
      dispatch(AUTH_ACTIONS.doRegister())
    },
  }
}
