// Only a browser needs help with its keyboard.

/** For a pressable text. */
export const pressByEnter = {}

/** For checkboxes, switches, tabs and the like, which answer to Enter already. */
export const pressBySpace = {}
