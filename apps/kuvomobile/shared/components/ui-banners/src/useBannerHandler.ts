import { onBannerPress } from './onBannerPress'
import { useBannerData } from './useBannerData'

/** The campaigns for one part of the app, and what a press on one does. */
export function useBannerHandler({ screenSection }: { screenSection: string }) {
  const { data: list, isPending } = useBannerData({ screenSection })
  return {
    list,
    /** Nothing is announced, or nobody could say so: then the page has no place for it. */
    isQuiet: !isPending && !list?.length,
    onClickActions: onBannerPress,
    // Nobody asks yet which ones were seen.
    onChangeCarousel() {},
  }
}
