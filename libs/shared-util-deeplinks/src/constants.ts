import { Envs, Installation } from '@kuvo/util-environment'

/** The pairs follow directly, without path or "?": a general parser of addresses misreads such a link. */
export const DEEPLINK_APP_PREFIX = 'zurezova://'
/** Between the scheme and what follows. */
export const DEEPLINK_APP_SEPARATOR = '//'
/** Between the address of a web link and its pairs. */
export const DEEPLINK_URL_SEPARATOR = '?'
/** A dynamic link holds the link that it wraps … */
export const DEEPLINK_LINK_PARAM = '?link='
/** … and an attribution link the page for phones without the app. */
export const DEEPLINK_APPSFLYER_PARAM = '?af_web_dp='

const DEEPLINK_PRODUCTS_PREFIX = Installation.PRODUCTS_URL
export const DEEPLINK_ONE_LINK_PREFIX = `${Installation.ONE_LINK_URL}/${Installation.ONE_LINK_TEMPLATE_ID}`

/** Web addresses that open the app. Share links take the first and the third by position. */
export const DEEPLINK_URL_REDIRECTION_PREFIXES = [
  `${Installation.DYNAMIC_LINK_URL}/`,
  `${DEEPLINK_ONE_LINK_PREFIX}/`,
  Envs.KUVO_DOMAIN,
  DEEPLINK_PRODUCTS_PREFIX,
] as const

const [dynamicLinks, , website] = DEEPLINK_URL_REDIRECTION_PREFIXES
/** Begins a link that people share: it opens the app, or the place to get it. The pairs follow directly. */
export const DEEP_LINK_URL_SHARE_PRODUCT = `${dynamicLinks}${DEEPLINK_APPSFLYER_PARAM}${website}/descarga-la-app?`

/** Screens that no link may open. */
export const DEEPLINK_BLOCKED_SCREENS = ['FEATURE_MODULE_IN_APP_BROWSER']

const DEEPLINK_NAVIGATOR_PARAM = 'navigator'
const DEEPLINK_SCREEN_PARAM = 'screen'

export const DeeplinkParams = {
  SCREEN_NAME: 'screenName',
  GUEST_SCREEN_NAME: 'guestScreenName',
  /** The group of screens that holds the one to open. */
  NAVIGATOR: DEEPLINK_NAVIGATOR_PARAM,
  /** Navigation's own name for a screen inside a group: no parameter of a link. */
  SCREEN: DEEPLINK_SCREEN_PARAM,
} as const
