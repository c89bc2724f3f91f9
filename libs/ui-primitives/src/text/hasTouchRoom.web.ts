/** In that room a browser would draw the line after the last one of a text that is cut. */
export const hasTouchRoom = (lines = 0) => lines <= 1
