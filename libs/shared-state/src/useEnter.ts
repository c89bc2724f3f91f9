import { useDispatch } from 'react-redux'
import { AUTH_ACTIONS } from './actions/AUTH_ACTIONS'

/** The ways out of the guest's journey: to one's account, or to a new one. */
export function useEnter() {
  const dispatch = useDispatch()
  return {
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
