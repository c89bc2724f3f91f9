/*
 * Holds the ref to the sheet and the section it should open on, and hands the functions that open
 * and close it to the children through a context. Opening stores the section, then presents the
 * sheet, which receives the section as a prop.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { LendingData } from '@kuvo/shared-state'
import { type ReactNode, useRef, useState } from 'react'
import { LendingDataContext } from '../LendingDataContext'
import { FiltersBottomSheetContext } from './FiltersBottomSheetContext'
import { ProductFiltersBottomSheet } from './ProductFiltersBottomSheet'

interface FiltersBottomSheetProviderProps {
  lendingData?: Partial<LendingData>
  children?: ReactNode
}

/**
 * One shared object, so that the context value stays the same between renders when no lendingData
 * is given.
 */
const noCredit = {}

/** Around the results: everything in them opens one sheet of filters, and offers prices by one credit. */
export function FiltersBottomSheetProvider({ lendingData = noCredit, children }: FiltersBottomSheetProviderProps) {
  const sheet = useRef<BottomSheetModal>(null)
  const [sectionId, setSectionId] = useState<string | null>()
  // Made once and kept in state: the functions need just the setter and the ref, which are stable,
  // so a new sectionId doesn't re-render the context's readers.
  const [service] = useState(() => ({
    openFilters: (section?: string | null) => {
      setSectionId(section)
      sheet.current?.present()
    },
    closeFilters: () => sheet.current?.dismiss(),
  }))
  return (
    <LendingDataContext value={lendingData}>
      <FiltersBottomSheetContext value={service}>
        {children}
        <ProductFiltersBottomSheet ref={sheet} sectionId={sectionId} />
      </FiltersBottomSheetContext>
    </LendingDataContext>
  )
}
