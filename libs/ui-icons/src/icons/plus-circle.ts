// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The ring is the one in alert and clock; the plus inside it spans x 80 to 176.
 */
export const plusCircleIcon = lineIcon(
  'M128,24A104,104,0,1,0,232,128,104.11,104.11,0,0,0,128,24Zm0,192a88,88,0,1,1,88-88A88.1,88.1,0,0,1,128,216Zm48-88a8,8,0,0,1-8,8H136v32a8,8,0,0,1-16,0V136H88a8,8,0,0,1,0-16h32V88a8,8,0,0,1,16,0v32h32A8,8,0,0,1,176,128Z',
)
