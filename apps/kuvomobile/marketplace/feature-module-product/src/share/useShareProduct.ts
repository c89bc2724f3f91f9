import { ampli } from '@kuvo/data-access-analytics'
import { MarketplaceRoutes } from '@kuvo/shared-feature-marketplace'
import { shareLink, showFailure } from '@kuvo/shared-hooks'
import { DEEP_LINK_URL_SHARE_PRODUCT } from '@kuvo/shared-util-deeplinks'
import { ToastsContext } from '@kuvo/ui-components'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import type { Product } from '../detail/types'

type Shared = Pick<Product, 'id' | 'category'> & {
  ally?: { slug?: string | null } | null
  seller?: { id: string } | null
}

function productLink({ id, ally, seller }: Shared) {
  const screen = MarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL
  const pairs = [
    ['screenName', screen],
    ['guestScreenName', screen],
    ['sellerId', seller?.id],
    ['productId', id],
    ['allySlug', ally?.slug],
    ['campaignId', 'MOBILE_APP_SHARE_PRODUCT'],
    ['channel', 'android'],
  ]
  return `${DEEP_LINK_URL_SHARE_PRODUCT}${pairs.map(([name, value]) => `${name}=${value ?? ''}`).join('&')}`
}

export function useShareProduct(product: Shared) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.share' })
  const { showToast } = use(ToastsContext)
  return async () => {
    const category = product.category ?? undefined
    const facts = {
      screenName: 'PRODUCT_DETAIL_PAGE',
      productId: product.id,
      departmentName: category,
      allySlug: product.ally?.slug ?? undefined,
      categoryName: category,
    }
    ampli.selectShareProduct?.(facts)
    try {
      const outcome = await shareLink({ title: t('message'), message: t('message'), link: productLink(product) })
      if (outcome === 'closed') return
      ampli.selectContinueShareProduct?.(facts)
      if (outcome === 'copied') showToast({ message: t('copied') })
    } catch {
      showFailure(t('error'), t('error-description'))
    }
  }
}
