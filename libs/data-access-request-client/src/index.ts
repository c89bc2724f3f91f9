export { HTTP_HEADERS } from './HTTP_HEADERS'
export { HttpClient } from './HttpClient'
export { isOwnService } from './isOwnService'
export { Services } from './Services'
export {
  getLastSecureSessionBackendActivity,
  markSecureSessionBackendActivity,
  subscribeSecureSessionBackendActivity,
} from './secureSessionBackendActivity'
