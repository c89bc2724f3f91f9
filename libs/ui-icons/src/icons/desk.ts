// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The top spans the full width, 0 to 256; below it are two panels, each with a handle bar.
 */
export const deskIcon = lineIcon(
  'M248,64H8A8,8,0,0,0,8,80h8V192a8,8,0,0,0,16,0V144H224v48a8,8,0,0,0,16,0V80h8a8,8,0,0,0,0-16ZM32,80h88v48H32Zm192,48H136V80h88ZM96,104a8,8,0,0,1-8,8H64a8,8,0,0,1,0-16H88A8,8,0,0,1,96,104Zm64,0a8,8,0,0,1,8-8h24a8,8,0,0,1,0,16H168A8,8,0,0,1,160,104Z',
)
