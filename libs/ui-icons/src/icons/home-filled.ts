// Made by scripts/icons.ts
import { solidIcon } from '../drawIcon'

/**
 * The door, x 104 to 152, is no separate hole: the outline itself runs around it.
 */
export const homeFilledIcon = solidIcon(
  'M224,120v96a8,8,0,0,1-8,8H160a8,8,0,0,1-8-8V164a4,4,0,0,0-4-4H108a4,4,0,0,0-4,4v52a8,8,0,0,1-8,8H40a8,8,0,0,1-8-8V120a16,16,0,0,1,4.69-11.31l80-80a16,16,0,0,1,22.62,0l80,80A16,16,0,0,1,224,120Z',
)
