import { useAuth } from '@kuvo/shared-state'
import { Envs } from '@kuvo/util-environment'

/** The marketing proxy counts who leaves for a merchant's web store, and forwards them. */
export function useMerchantShoppingIntent() {
  const { deviceId } = useAuth()
  function getMarketingProxyURL(website: string, merchantSlug: string) {
    const pairs = [
      ['redirect_url', website],
      ['device_id', deviceId ?? ''],
      ['ally_slug', merchantSlug],
    ]
    const query = pairs.map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`).join('&')
    return `${Envs.MARKETING_PROXY_URI}/mobile?${query}`
  }
  return { getMarketingProxyURL }
}
