// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * Both bars are hollow frames, 72 wide and 192 high, with 32 units between them.
 */
export const pauseIcon = lineIcon(
  'M200,32H160a16,16,0,0,0-16,16V208a16,16,0,0,0,16,16h40a16,16,0,0,0,16-16V48A16,16,0,0,0,200,32Zm0,176H160V48h40ZM96,32H56A16,16,0,0,0,40,48V208a16,16,0,0,0,16,16H96a16,16,0,0,0,16-16V48A16,16,0,0,0,96,32Zm0,176H56V48H96Z',
)
