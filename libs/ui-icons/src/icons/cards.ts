// Made by scripts/icons.ts
import { lineIcon } from '../drawIcon'

/**
 * The front card is a full frame; the rear one shows only its top and right edges.
 */
export const cardsIcon = lineIcon(
  'M184,72H40A16,16,0,0,0,24,88V200a16,16,0,0,0,16,16H184a16,16,0,0,0,16-16V88A16,16,0,0,0,184,72Zm0,128H40V88H184V200ZM232,56V176a8,8,0,0,1-16,0V56H64a8,8,0,0,1,0-16H216A16,16,0,0,1,232,56Z',
)
