import { DEEPLINK_APP_PREFIX, DEEPLINK_URL_REDIRECTION_PREFIXES, emitDeeplinkEvent } from '@kuvo/shared-util-deeplinks'
import { openURLExternally } from '@kuvo/utils'
import type { BannerClickPayload } from './banner'

const ofTheApp = [DEEPLINK_APP_PREFIX, ...DEEPLINK_URL_REDIRECTION_PREFIXES]

/** A campaign leads to a screen of the app, or to a web page; to nothing else. */
export function onBannerPress({ redirection = '' }: Pick<BannerClickPayload, 'redirection'>) {
  if (ofTheApp.some((prefix) => redirection.startsWith(prefix))) emitDeeplinkEvent(redirection)
  else if (redirection.startsWith('https://')) void openURLExternally(redirection)
}
