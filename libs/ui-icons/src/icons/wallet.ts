// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The outer edge is that of wallet-filled, but the body is hollow and the clasp a solid dot.
 */
export const walletIcon = lineIcon(
  'M216,64H56a8,8,0,0,1,0-16H192a8,8,0,0,0,0-16H56A24,24,0,0,0,32,56V184a24,24,0,0,0,24,24H216a16,16,0,0,0,16-16V80A16,16,0,0,0,216,64Zm0,128H56a8,8,0,0,1-8-8V78.63A23.84,23.84,0,0,0,56,80H216Zm-48-60a12,12,0,1,1,12,12A12,12,0,0,1,168,132Z',
)
