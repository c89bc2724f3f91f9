// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The frame lacks its upper right corner, and the arrow leaves through that gap towards 224,32.
 */
export const squareOutIcon = lineIcon(
  'M224,104a8,8,0,0,1-16,0V59.32l-66.33,66.34a8,8,0,0,1-11.32-11.32L196.68,48H152a8,8,0,0,1,0-16h64a8,8,0,0,1,8,8Zm-40,24a8,8,0,0,0-8,8v72H48V80h72a8,8,0,0,0,0-16H48A16,16,0,0,0,32,80V208a16,16,0,0,0,16,16H176a16,16,0,0,0,16-16V136A8,8,0,0,0,184,128Z',
)
