import { InputSizes, InputStatuses, inputWith } from './inputWith'
import { SheetTextInput } from './SheetTextInput'

/** For use inside a sheet, which then makes room for the keyboard. */
export const BottomSheetInput = inputWith(SheetTextInput)
export const BottomSheetInputSizes = InputSizes
export const BottomSheetInputStatuses = InputStatuses
