import { createContext, use } from 'react'

interface FiltersBottomSheet {
  /** On a section, or on the first one. */
  openFilters: (sectionId?: string | null) => void
  closeFilters: () => void
}

export const FiltersBottomSheetContext = createContext<FiltersBottomSheet>({
  openFilters: () => {},
  closeFilters: () => {},
})

/** The sheet in which products are filtered, for whatever stands inside its provider. */
export const useFiltersBottomSheet = () => use(FiltersBottomSheetContext)
