import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { FieldComponent } from './inputWith'

/** Tells its sheet about the keyboard. */
export const SheetTextInput = BottomSheetTextInput as unknown as FieldComponent
