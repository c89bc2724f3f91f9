import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent, type BottomSheetModalComponentProps } from '@kuvo/ui-kit'
import type { RefObject } from 'react'

interface CustomBottomSheetModalProps extends BottomSheetModalComponentProps {
  /** The id that `useCustomBottomSheet` opens and closes it with. */
  id: string
  ref: RefObject<BottomSheetModal | null>
}

/** As high as its content unless given `snapPoints`. */
export function CustomBottomSheetModal({ id, enablePanDownToClose = true, ...rest }: CustomBottomSheetModalProps) {
  return (
    <BottomSheetModalComponent
      testID={id}
      showBackdrop
      hideHeader
      dismissible={enablePanDownToClose}
      enableDynamicSizing={!rest.snapPoints}
      {...rest}
    />
  )
}
