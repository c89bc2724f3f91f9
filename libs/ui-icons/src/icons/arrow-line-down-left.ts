// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The bar lies on top, y 40 to 56; the arrow points down and away from it.
 */
export const arrowLineDownLeftIcon = lineIcon(
  'M232,48a8,8,0,0,1-8,8H48a8,8,0,0,1,0-16H224A8,8,0,0,1,232,48ZM178.34,90.34,80,188.69V112a8,8,0,0,0-16,0v96a8,8,0,0,0,8,8h96a8,8,0,0,0,0-16H91.31l98.35-98.34a8,8,0,0,0-11.32-11.32Z',
)
