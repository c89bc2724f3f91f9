import { setDefaultHttpHeaders } from '@kuvo/data-access-default-headers'
import { logEvent, logException } from './events/log'
import { ignoreRunningLoads, loadRoleData } from './login/loadRoleData'
import { loginWithExistingSession } from './session/loginWithExistingSession'
import { markUserAsLoggedIn } from './session/markUserAsLoggedIn'
import { transitionSession } from './session/transitionSession'
import { refreshGqlInstanceToken } from './tokens/refreshGqlInstanceToken'
import { refreshHttpInstanceToken } from './tokens/refreshHttpInstanceToken'
import { TokenHeadersLinkMiddleware } from './tokens/TokenHeadersLinkMiddleware'

export const AuthModuleUtils = {
  get loginWithExistingSession() {
    return loginWithExistingSession
  },
  get refreshHttpInstanceToken() {
    return refreshHttpInstanceToken
  },
  get transitionSession() {
    return transitionSession
  },
  get setDefaultHttpHeaders() {
    return setDefaultHttpHeaders
  },
  get refreshGqlInstanceToken() {
    return refreshGqlInstanceToken
  },
  get TokenHeadersLinkMiddleware() {
    return TokenHeadersLinkMiddleware
  },
  get logEvent() {
    return logEvent
  },
  get logException() {
    return logException
  },
  get loadRoleData() {
    return loadRoleData
  },
  get ignoreRunningLoads() {
    return ignoreRunningLoads
  },
  get markUserAsLoggedIn() {
    return markUserAsLoggedIn
  },
}
