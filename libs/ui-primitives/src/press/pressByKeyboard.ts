// Only a browser needs help with its keyboard.

/** For a pressable text. */
export const pressByEnter = {}

/** For checkboxes, switches, tabs and the like, which answer to Enter already. */
export const pressBySpace = {}

/** For what scrolls and holds nothing to press: no keyboard would get there otherwise. */
export const scrollByKeyboard = {}

/** For a dialog that a press beside it closes: whoever doesn't see that place leaves by their own gesture. */
export const leaveByEscape = (leave: () => void) => ({ onAccessibilityEscape: leave })
