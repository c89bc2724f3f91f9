export {
  DEEP_LINK_URL_SHARE_PRODUCT,
  DEEPLINK_APP_PREFIX,
  DEEPLINK_BLOCKED_SCREENS,
  DEEPLINK_ONE_LINK_PREFIX,
  DEEPLINK_URL_REDIRECTION_PREFIXES,
  DeeplinkParams,
} from './constants'
export { emitDeeplinkEvent, useDeeplinkHandler, useDeeplinkListener } from './events'
export { getDeeplinkParams } from './getDeeplinkParams'
