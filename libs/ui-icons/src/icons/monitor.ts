// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The foot is a separate bar, y 216 to 232, with a gap between it and the frame.
 */
export const monitorIcon = lineIcon(
  'M208,40H48A24,24,0,0,0,24,64V176a24,24,0,0,0,24,24H208a24,24,0,0,0,24-24V64A24,24,0,0,0,208,40Zm8,136a8,8,0,0,1-8,8H48a8,8,0,0,1-8-8V64a8,8,0,0,1,8-8H208a8,8,0,0,1,8,8Zm-48,48a8,8,0,0,1-8,8H96a8,8,0,0,1,0-16h64A8,8,0,0,1,168,224Z',
)
