import type { TextInputChangeEvent } from 'react-native'

/** Where an edit left the cursor, and whether the Delete key made it. */
export const caretOf = ({ target, nativeEvent }: TextInputChangeEvent) => ({
  caret: (target as unknown as HTMLInputElement).selectionEnd ?? nativeEvent.text.length,
  isForward: (nativeEvent as unknown as InputEvent).inputType === 'deleteContentForward',
})
