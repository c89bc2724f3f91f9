// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The same horizontal bar as in add, x 32 to 224.
 */
export const lessIcon = lineIcon('M224,128a8,8,0,0,1-8,8H40a8,8,0,0,1,0-16H216A8,8,0,0,1,224,128Z')
