import { DEEPLINK_APP_PREFIX, DEEPLINK_URL_REDIRECTION_PREFIXES, emitDeeplinkEvent } from '@kuvo/shared-util-deeplinks'
import { type BannerClickPayload, useBannerData } from '@kuvo/ui-banners'
import { openURLExternally } from '@kuvo/utils'

const ofTheApp = [DEEPLINK_APP_PREFIX, ...DEEPLINK_URL_REDIRECTION_PREFIXES]

/** The announcements for whoever looks around, and what a press on one does. */
export function useBannerHandler() {
  const { data: list, isPending } = useBannerData({ screenSection: 'HOME_PRIMARY' })
  return {
    list,
    /** Nothing is announced, or nobody could say so: then the page has no place for it. */
    isQuiet: !isPending && !list?.length,
    onClickActions({ redirection = '' }: BannerClickPayload) {
      if (ofTheApp.some((prefix) => redirection.startsWith(prefix))) emitDeeplinkEvent(redirection)
      else if (redirection.startsWith('https://')) void openURLExternally(redirection)
    },
    // Nobody asks yet which ones were seen.
    onChangeCarousel() {},
  }
}
