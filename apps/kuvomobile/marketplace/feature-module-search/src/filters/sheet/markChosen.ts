import type { GetMarketplaceFilterSectionsQuery } from '@kuvo/shared-bff-util-documents'
import type { SearchFilter } from '@kuvo/shared-state'

export type FilterSection = GetMarketplaceFilterSectionsQuery['getMarketplaceFilterSections']['sections'][number]

/** Shows each choice at once: the answer to the one before it may still be on its way. */
export function markChosen(section: FilterSection, chosen: SearchFilter[]): FilterSection {
  const isChosen = (key: string | null | undefined, value: string) =>
    chosen.some((filter) => filter.key === key && filter.value === value)
  return {
    ...section,
    values: (section.values ?? []).map((each) => ({ ...each, selected: isChosen(section.key, each.value) })),
    filters: (section.filters ?? []).map((filter) => ({
      ...filter,
      values: filter.values.map((each) => ({ ...each, selected: isChosen(filter.key, each.value) })),
    })),
  }
}
