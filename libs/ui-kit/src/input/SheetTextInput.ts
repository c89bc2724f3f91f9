import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { BaseTextInputProps } from '@kuvo/ui-primitives'

/** Tells its sheet about the keyboard. */
export const SheetTextInput = BottomSheetTextInput as unknown as BaseTextInputProps['as']
