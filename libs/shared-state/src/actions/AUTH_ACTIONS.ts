import type { AfterLoginRedirection } from '../slices/auth'

export const AUTH_ACTIONS = {
  changeOptStatus: (isIn: boolean) => ({ type: 'auth/changeOptStatus', payload: isIn ? 'IN' : 'OUT' }),
  doLogin: () => ({ type: 'auth/doLogin' }),
  doRegister: () => ({ type: 'auth/doRegister' }),
  undoRegister: () => ({ type: 'auth/undoRegister' }),
  setAfterLoginRedirection: (redirection: AfterLoginRedirection) => ({
    type: 'auth/setAfterLoginRedirection',
    payload: redirection,
  }),
  setIsAccountCreation: (isAccountCreation: boolean) => ({
    type: 'auth/setIsAccountCreation',
    payload: isAccountCreation,
  }),
}
