// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The stripe is what remains between two holes, y 88 to 104; the short bars lie in the lower hole.
 */
export const creditCardIcon = lineIcon(
  'M224,48H32A16,16,0,0,0,16,64V192a16,16,0,0,0,16,16H224a16,16,0,0,0,16-16V64A16,16,0,0,0,224,48Zm0,16V88H32V64Zm0,128H32V104H224v88Zm-16-24a8,8,0,0,1-8,8H168a8,8,0,0,1,0-16h32A8,8,0,0,1,208,168Zm-64,0a8,8,0,0,1-8,8H120a8,8,0,0,1,0-16h16A8,8,0,0,1,144,168Z',
)
