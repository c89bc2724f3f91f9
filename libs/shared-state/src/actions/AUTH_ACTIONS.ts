import type { UserRole } from '../enumerations/UserRole'
import type { AfterLoginRedirection } from '../slices/auth'

export const AUTH_ACTIONS = {
  changeOptStatus: (isIn: boolean) => ({ type: 'auth/changeOptStatus', payload: isIn ? 'IN' : 'OUT' }),
  doLogin: () => ({ type: 'auth/doLogin' }),
  doChoose: () => ({ type: 'auth/doChoose' }),
  doRegister: () => ({ type: 'auth/doRegister' }),
  undoRegister: () => ({ type: 'auth/undoRegister' }),
  setAfterLoginRedirection: (redirection: AfterLoginRedirection) => ({
    type: 'auth/setAfterLoginRedirection',
    payload: redirection,
  }),
  setRole: (role: UserRole) => ({ type: 'auth/setRole', payload: role }),
  setIsAccountCreation: (isAccountCreation: boolean) => ({
    type: 'auth/setIsAccountCreation',
    payload: isAccountCreation,
  }),
}
