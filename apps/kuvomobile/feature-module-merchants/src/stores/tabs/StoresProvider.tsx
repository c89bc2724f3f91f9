import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent } from '@kuvo/ui-kit'
import { type ReactNode, useCallback, useRef, useState } from 'react'
import { StoreDetails } from '../components/StoreDetails'
import type { StoreLocation } from '../vocabulary'
import { type OpenStoreDetails, StoresContext } from './StoresContext'

interface Chosen {
  store: StoreLocation
  componentName: string
  allySlug: string
}

const sheetPoints = ['75%']

/** The sheet with a store's details, for the lists inside. */
export function StoresProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<BottomSheetModal>(null)
  const [chosen, setChosen] = useState<Chosen>()
  const openStoreDetailsModal: OpenStoreDetails = useCallback(
    (_position, componentName, _isFiltered, allySlug) => (store) => {
      setChosen({ store, componentName, allySlug })
      sheet.current?.present()
    },
    [],
  )
  return (
    <StoresContext value={{ openStoreDetailsModal }}>
      {children}
      <BottomSheetModalComponent ref={sheet} dismissible showBackdrop hideHeader snapPoints={sheetPoints}>
        {chosen && (
          <StoreDetails
            storesDetailsItem={chosen.store}
            componentName={chosen.componentName}
            allySlug={chosen.allySlug}
          />
        )}
      </BottomSheetModalComponent>
    </StoresContext>
  )
}
