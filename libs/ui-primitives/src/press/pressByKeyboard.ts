// Only a browser needs help with its keyboard.

/** For a pressable text. */
export const pressByEnter = {}

/** For checkboxes, switches, tabs and the like, which answer to Enter already. */
export const pressBySpace = {}

/** For what scrolls and holds nothing to press: no keyboard would get there otherwise. */
export const scrollByKeyboard = {}
