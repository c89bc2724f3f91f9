// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The hands are one bent bar from the centre, up to y 64 and right to x 192.
 */
export const clockIcon = lineIcon(
  'M128,24A104,104,0,1,0,232,128,104.11,104.11,0,0,0,128,24Zm0,192a88,88,0,1,1,88-88A88.1,88.1,0,0,1,128,216Zm64-88a8,8,0,0,1-8,8H128a8,8,0,0,1-8-8V72a8,8,0,0,1,16,0v48h48A8,8,0,0,1,192,128Z',
)
