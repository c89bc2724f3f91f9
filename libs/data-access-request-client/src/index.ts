export { HTTP_HEADERS } from './HTTP_HEADERS'
export { HttpClient, REQUEST_LIMIT_MS } from './HttpClient'
export { isConnectionLost } from './isConnectionLost'
export { isOwnService } from './isOwnService'
export { Services } from './Services'
export {
  getLastSecureSessionBackendActivity,
  markSecureSessionBackendActivity,
  subscribeSecureSessionBackendActivity,
} from './secureSessionBackendActivity'
