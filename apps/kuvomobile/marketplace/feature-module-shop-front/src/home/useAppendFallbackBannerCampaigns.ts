import { getToggleWithConfig, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'

/** Adds the campaigns that the flag service keeps ready to those that came. */
export function useAppendFallbackBannerCampaigns<Campaign>({ data }: { data?: Campaign[] }) {
  // Memoised, the flag would be read once.
  'use no memo'
  const configured = getToggleWithConfig<Campaign[]>(SHOP_FEATURE_TOGGLES.ENABLE_MARKETPLACE_OPERATIONAL_BANNERS, [])
  return { data: data && (Array.isArray(configured) ? [...data, ...configured] : data) }
}
