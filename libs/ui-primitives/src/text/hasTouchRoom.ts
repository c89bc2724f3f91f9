/** Whether a pressable text of so many lines can take room around it. */
export const hasTouchRoom = (_lines?: number) => true
