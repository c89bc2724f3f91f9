/*
 * Finds the side of a label on which an icon stands, from the first and last piece of a fragment.
 * The answer is worked out in an effect, hence `none` on the first drawing.
 */
import { Children, Fragment, isValidElement, type ReactNode, useEffect, useState } from 'react'
import { Icon } from '../Icon/Icon'

export const IconPosition = { left: 'left', right: 'right', none: 'none' } as const
export type IconPosition = keyof typeof IconPosition

const isIcon = (child: ReactNode) => isValidElement(child) && child.type === Icon

function positionIn(child: ReactNode): IconPosition {
  if (!isValidElement<{ children?: ReactNode }>(child) || child.type !== Fragment) return 'none'
  const pieces: ReactNode[] = []
  // Empty pieces are visited too, as null: in `<>{bell}Avisos{false}</>` the last piece is not a
  // string, which gives `none`.
  Children.forEach(child.props.children, (piece) => pieces.push(piece))
  const [first, last] = [pieces.at(0), pieces.at(-1)]
  if (typeof first === 'string' && isIcon(last)) return 'right'
  if (isIcon(first) && typeof last === 'string') return 'left'
  return 'none'
}

/** On which side of its text a control's icon stands; known from the second drawing on. */
export function useIconPosition(child: ReactNode, isWanted: boolean) {
  const [position, setPosition] = useState<IconPosition>('none')
  // A child written inline is new on each render and reruns this; setting an equal position causes
  // no endless redrawing.
  useEffect(() => setPosition(isWanted ? positionIn(child) : 'none'), [child, isWanted])
  return position
}
