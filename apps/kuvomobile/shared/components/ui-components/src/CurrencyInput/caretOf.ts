import type { TextInputChangeEvent } from 'react-native'

/** Where an edit left the cursor. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent) => ({
  caret: (nativeEvent as { selection?: { end: number } }).selection?.end ?? nativeEvent.text.length,
  isForward: false,
})
