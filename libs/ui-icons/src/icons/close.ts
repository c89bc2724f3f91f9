// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * One closed outline traces both diagonals, which cross at 128,128, without a second subpath.
 */
export const closeIcon = lineIcon(
  'M205.66,194.34a8,8,0,0,1-11.32,11.32L128,139.31,61.66,205.66a8,8,0,0,1-11.32-11.32L116.69,128,50.34,61.66A8,8,0,0,1,61.66,50.34L128,116.69l66.34-66.35a8,8,0,0,1,11.32,11.32L139.31,128Z',
)
