// Made by scripts/icons.ts
import { ownIcon } from '../drawIcon'

/**
 * Coordinates here pass 700, far outside the 0 to 256 span of the lineIcon paths.
 */
export const checkSmIcon = ownIcon(
  'M347.4,497.4L483.9,633.9A44.8,44.8,0,0,1,420.6,697.3L284.1,560.7A44.8,44.8,0,0,1,347.4,497.4ZM419.6,634.9L684.1,353.3A44.8,44.8,0,0,1,749.5,414.7L484.9,696.3A44.8,44.8,0,0,1,419.6,634.9Z',
)
