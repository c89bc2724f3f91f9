// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The lens is a radius-12 dot at 128,60, inside a single opening that fills the body.
 */
export const deviceMobileCameraIcon = lineIcon(
  'M176,16H80A24,24,0,0,0,56,40V216a24,24,0,0,0,24,24h96a24,24,0,0,0,24-24V40A24,24,0,0,0,176,16Zm8,200a8,8,0,0,1-8,8H80a8,8,0,0,1-8-8V40a8,8,0,0,1,8-8h96a8,8,0,0,1,8,8ZM140,60a12,12,0,1,1-12-12A12,12,0,0,1,140,60Z',
)
