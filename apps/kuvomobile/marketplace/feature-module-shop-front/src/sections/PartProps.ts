import type { HomeAction } from '../home/handleMarketplaceHomeAction'
import type { SectionItem, Source } from './useSectionItems'

/** What each kind of row gets of its section. */
export interface PartProps {
  subsectionId: string
  subsectionOrder: number
  title?: string | null
  items: SectionItem[]
  /** The section's own, on its own ground. */
  textColor?: string
  source: Source
  /** Leads to all of them. */
  action?: HomeAction | null
  handleNavigationAction: (action: HomeAction) => void
  onLoadMore: () => void
  isLoadingMore: boolean
  /** Of the cache entry that holds the items. */
  queryKey: unknown[]
}
