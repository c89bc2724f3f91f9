// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The point is near y 72 and both ends are near y 160.
 */
export const chevronUpIcon = lineIcon(
  'M213.66,165.66a8,8,0,0,1-11.32,0L128,91.31,53.66,165.66a8,8,0,0,1-11.32-11.32l80-80a8,8,0,0,1,11.32,0l80,80A8,8,0,0,1,213.66,165.66Z',
)
