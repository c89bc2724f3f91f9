import type { HomeAction } from '../home/handleMarketplaceHomeAction'
import type { SectionItem } from './useSectionItems'

/** What a press on a tile leads to: as the server says, or to the store that it shows. */
export function actionOf({ action, criteria, store }: SectionItem): HomeAction {
  const merchantData = store ? { slug: store.slug, name: store.name } : undefined
  return { type: action || 'OPEN_MERCHANT_PROFILE', criteria, merchantData }
}
