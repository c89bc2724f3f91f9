import { HttpClient } from '@kuvo/data-access-request-client'
import type { PageControls } from '@kuvo/ui-components'
import type { RefObject } from 'react'
import { getResetCartUrl } from './addresses'

interface Reset {
  cartId: string
  webViewRef: RefObject<PageControls | null>
}

/** Frees the cart of the shopper it belonged to, and only then shows it anew. */
export async function resetCartData({ cartId, webViewRef }: Reset) {
  await HttpClient.get(getResetCartUrl(cartId))
  webViewRef.current?.run('window.location.reload()')
}
