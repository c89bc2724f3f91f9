// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The bar lies at the bottom, y 208 to 224; the arrow rises away from it.
 */
export const arrowLineUpRightIcon = lineIcon(
  'M224,216a8,8,0,0,1-8,8H40a8,8,0,0,1,0-16H216A8,8,0,0,1,224,216ZM80,176a8,8,0,0,0,5.66-2.34L184,75.31V152a8,8,0,0,0,16,0V56a8,8,0,0,0-8-8H96a8,8,0,0,0,0,16h76.69L74.34,162.34A8,8,0,0,0,80,176Z',
)
