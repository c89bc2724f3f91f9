import type { CommunicationsHooks } from '@kuvo/data-access-communications'
import { BANNER_TYPE, type BannerItem, type BannerType } from './banner'

type ContentCards = ReturnType<typeof CommunicationsHooks.useContentCards>
type HandedOver = Awaited<ReturnType<ContentCards['getContentCards']>>[number]

/** A card of the engagement service. */
export type ContentCardType = Omit<HandedOver, 'extras'> & { extras?: HandedOver['extras'] }

interface Options {
  item: ContentCardType
  defaultLayoutType?: BannerType
  defaultScreenSection?: string | null
  defaultType?: string
}

/** The banner that a card asks for. An empty setting counts as none. */
export function createBrazeBanner({
  item,
  defaultLayoutType = BANNER_TYPE.FEATURE_PHOTO,
  defaultScreenSection = 'HOME_PRIMARY',
  defaultType,
}: Options): BannerItem {
  const extras = item.extras ?? {}
  return {
    id: item.id,
    title: item.title,
    cardDescription: item.cardDescription,
    action: { text: item.domain, redirection: item.url },
    allySlug: extras.allySlug,
    image: { uri: item.image },
    layout: { type: extras.subType || defaultLayoutType },
    screenSection: extras.screenSection || defaultScreenSection,
    tag: extras.textTag,
    style: item.extras,
    termsAndConditions: extras.termsAndConditions,
    type: defaultType,
  }
}

const FALLBACK_BANNER_ID_PREFIX = 'fallback'

/** True for a banner that stands in when no campaign came. */
export const isFallbackBannerId = ({ id }: { id?: string }) => id?.startsWith(FALLBACK_BANNER_ID_PREFIX) ?? false
