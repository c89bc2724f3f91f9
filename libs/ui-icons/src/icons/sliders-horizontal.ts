// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * Hollow knobs of radius 32 interrupt the rails, at x 104 on the upper and x 168 on the lower.
 */
export const slidersHorizontalIcon = lineIcon(
  'M40,88H73a32,32,0,0,0,62,0h81a8,8,0,0,0,0-16H135a32,32,0,0,0-62,0H40a8,8,0,0,0,0,16Zm64-24A16,16,0,1,1,88,80,16,16,0,0,1,104,64ZM216,168H199a32,32,0,0,0-62,0H40a8,8,0,0,0,0,16h97a32,32,0,0,0,62,0h17a8,8,0,0,0,0-16Zm-48,24a16,16,0,1,1,16-16A16,16,0,0,1,168,192Z',
)
