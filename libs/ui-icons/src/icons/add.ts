// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * Two rounded bars, 192 long and 16 thick, crossing at 128,128.
 */
export const addIcon = lineIcon(
  'M224,128a8,8,0,0,1-8,8H136v80a8,8,0,0,1-16,0V136H40a8,8,0,0,1,0-16h80V40a8,8,0,0,1,16,0v80h80A8,8,0,0,1,224,128Z',
)
