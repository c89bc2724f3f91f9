// Made by scripts/icons.ts
import { solidIcon } from '../drawIcon'

/**
 * The stripe, y 64 to 88, and the two short bars are holes in the solid card.
 */
export const creditCardFilledIcon = solidIcon(
  'M224,48H32A16,16,0,0,0,16,64V192a16,16,0,0,0,16,16H224a16,16,0,0,0,16-16V64A16,16,0,0,0,224,48ZM136,176H120a8,8,0,0,1,0-16h16a8,8,0,0,1,0,16Zm64,0H168a8,8,0,0,1,0-16h32a8,8,0,0,1,0,16ZM32,88V64H224V88Z',
)
