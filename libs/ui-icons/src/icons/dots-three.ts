// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * Three radius-12 dots on y 128, centred at x 60, 128 and 196.
 */
export const dotsThreeIcon = lineIcon(
  'M140,128a12,12,0,1,1-12-12A12,12,0,0,1,140,128Zm56-12a12,12,0,1,0,12,12A12,12,0,0,0,196,116ZM60,116a12,12,0,1,0,12,12A12,12,0,0,0,60,116Z',
)
