import {
  DEEPLINK_APP_PREFIX,
  DEEPLINK_APP_SEPARATOR,
  DEEPLINK_APPSFLYER_PARAM,
  DEEPLINK_LINK_PARAM,
  DEEPLINK_URL_REDIRECTION_PREFIXES,
  DEEPLINK_URL_SEPARATOR,
} from './constants'
import { LEGACY_DEEPLINKS_MAP } from './legacyLinks'

export type LinkParams = { screenName: string } & Record<string, string | undefined>

/** The parameters of a link of any form that the app accepts. Throws when it is none of the app's, or broken. */
export function getDeeplinkParams(link: string): LinkParams {
  if (link.startsWith(DEEPLINK_APP_PREFIX)) {
    const rest = link.slice(DEEPLINK_APP_PREFIX.length)
    const replacement = LEGACY_DEEPLINKS_MAP.get(rest)
    return replacement ? getDeeplinkParams(replacement) : pairsOf(rest)
  }
  if (!opensTheApp(link)) throw new Error('The link is none of the app’s')

  const [address = ''] = link.split('#')
  const queryStart = address.indexOf(DEEPLINK_URL_SEPARATOR)
  const query = queryStart < 0 ? '' : address.slice(queryStart)
  for (const param of [DEEPLINK_LINK_PARAM, DEEPLINK_APPSFLYER_PARAM]) {
    if (query.startsWith(param)) return getDeeplinkParams(wrappedLink(query.slice(param.length)))
  }
  return pairsOf(query.slice(1))
}

function pairsOf(text: string): LinkParams {
  const pairs = text
    .split('&')
    .map((piece) => piece.split('='))
    .filter(([key]) => key)
    .map(([key = '', value]) => [decodeURIComponent(key), value && decodeURIComponent(value)])
  return { screenName: '', ...Object.fromEntries(pairs) }
}

/** Written out, the wrapped link reaches to the end; encoded, it ends where the link service's own parameters begin. */
function wrappedLink(text: string) {
  const [first = ''] = text.split('&')
  return first.includes(DEEPLINK_APP_SEPARATOR) ? text : decodeURIComponent(first)
}

// By origin and path: a text that only begins alike may belong to somebody else.
function opensTheApp(link: string) {
  const { origin, pathname } = new URL(link)
  return DEEPLINK_URL_REDIRECTION_PREFIXES.some((prefix) => {
    const root = new URL(prefix)
    const path = root.pathname.replace(/\/$/, '')
    return origin === root.origin && (pathname === path || pathname.startsWith(`${path}/`))
  })
}
