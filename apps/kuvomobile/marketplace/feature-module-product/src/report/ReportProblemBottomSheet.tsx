import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { BottomSheetModalComponent } from '@kuvo/ui-kit'
import type { RefObject } from 'react'
import { ReportProblemForm } from './ReportProblemForm'

type SheetRef = RefObject<BottomSheetModal | null>

interface ReportProblemBottomSheetProps {
  /** Its host presents the sheet by it. */
  modalRef: SheetRef
  productId?: string
  allySlug?: string
}

export function ReportProblemBottomSheet({ productId = '', allySlug = '', ...sheet }: ReportProblemBottomSheetProps) {
  const { modalRef, handleCloseModal } = useReportProblemBottomSheet(sheet)
  return (
    <BottomSheetModalComponent
      ref={modalRef}
      testID="report-problem"
      showBackdrop
      hideHeader
      enableDynamicSizing
      // What was written isn't lost by a touch.
      dismissible={false}
      enablePanDownToClose={false}
      keyboardBlurBehavior="restore"
    >
      <ReportProblemForm productId={productId} allySlug={allySlug} onClose={handleCloseModal} />
    </BottomSheetModalComponent>
  )
}

export const useReportProblemBottomSheet = ({ modalRef }: { modalRef: SheetRef }) => ({
  modalRef,
  handleCloseModal: () => modalRef.current?.dismiss(),
})
