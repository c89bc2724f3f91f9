import { STORE_LOGO_TYPE } from '../vocabulary'

type Logo = { type?: string | null; url?: string | null }

/** The logo that suits a tile, wherever it stands in the list. */
export function getStoreLogoUrl(
  logos: Logo[] | null | undefined,
  { fallbackIconUrl }: { fallbackIconUrl?: string } = {},
) {
  const usable = (logos ?? []).filter(({ url }) => url?.trim())
  const chosen = [STORE_LOGO_TYPE.SQUARED, STORE_LOGO_TYPE.BANNER]
    .map((type) => usable.find((logo) => logo.type === type)?.url)
    .find(Boolean)
  return chosen ? { url: chosen, isFallback: false } : { url: fallbackIconUrl, isFallback: true }
}
