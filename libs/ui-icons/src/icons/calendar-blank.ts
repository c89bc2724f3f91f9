// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * Two pins at x 80 and 176 rise above the frame; the header rule fills y 80 to 96.
 */
export const calendarBlankIcon = lineIcon(
  'M208,32H184V24a8,8,0,0,0-16,0v8H88V24a8,8,0,0,0-16,0v8H48A16,16,0,0,0,32,48V208a16,16,0,0,0,16,16H208a16,16,0,0,0,16-16V48A16,16,0,0,0,208,32ZM72,48v8a8,8,0,0,0,16,0V48h80v8a8,8,0,0,0,16,0V48h24V80H48V48ZM208,208H48V96H208V208Z',
)
