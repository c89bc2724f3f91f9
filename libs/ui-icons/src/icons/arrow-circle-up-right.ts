// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The arrow's head turns at the upper right, inside a ring 16 units thick around 128,128.
 */
export const arrowCircleUpRightIcon = lineIcon(
  'M168,96v48a8,8,0,0,1-16,0V115.31l-50.34,50.35a8,8,0,0,1-11.32-11.32L140.69,104H112a8,8,0,0,1,0-16h48A8,8,0,0,1,168,96Zm64,32A104,104,0,1,1,128,24,104.11,104.11,0,0,1,232,128Zm-16,0a88,88,0,1,0-88,88A88.1,88.1,0,0,0,216,128Z',
)
