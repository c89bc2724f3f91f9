import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { createContext, type ReactNode, use, useState } from 'react'
import { createSheetRegistry } from './registry'

const RegistryContext = createContext(createSheetRegistry())

/** Stands once above all screens that use sheets. */
export function CustomBottomSheetProvider({ children }: { children?: ReactNode }) {
  const [registry] = useState(createSheetRegistry)
  return (
    <RegistryContext value={registry}>
      <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
    </RegistryContext>
  )
}

/** `open` and `close` a sheet by its id and handle. In its `onChange`, `isOpen` still says yes when a person closed it. */
export const useCustomBottomSheet = () => use(RegistryContext)
