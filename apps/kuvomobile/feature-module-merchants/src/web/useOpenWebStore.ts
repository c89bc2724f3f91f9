import { useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { getUrlDomain } from '@kuvo/utils'
import { useRef } from 'react'
import { Linking } from 'react-native'
import { UseWebRedirection, WEB_REDIRECTION_DELAY } from './UseWebRedirection'
import { useMerchantShoppingIntent } from './useMerchantShoppingIntent'

interface Merchant {
  slug: string
  website?: string | null
  logoUrl?: string | null
}

export const isWebPage = (address?: string | null): address is string => /^https?:\/\/[^/\s]/i.test(address ?? '')

/** On to a merchant's own store, in the browser. */
export function useOpenWebStore() {
  const { showRedirectionModal } = UseWebRedirection()
  const { getMarketingProxyURL } = useMerchantShoppingIntent()
  const { fromStore } = useShoppingIntent()
  const leftAt = useRef(0)
  return ({ slug, website, logoUrl }: Merchant) => {
    // A second press comes before the notice covers the button.
    if (!isWebPage(website) || Date.now() - leftAt.current < WEB_REDIRECTION_DELAY) return
    leftAt.current = Date.now()
    fromStore.data({ allySlug: slug, component: 'MerchantProfile' }).generate()
    showRedirectionModal({
      storeDomain: getUrlDomain(website) ?? '',
      logoUrl: logoUrl ?? '',
      onRedirect: () => void Linking.openURL(getMarketingProxyURL(website, slug)).catch(() => {}),
    })
  }
}
