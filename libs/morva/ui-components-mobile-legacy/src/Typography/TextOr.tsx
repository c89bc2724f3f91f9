/*
 * Wraps loose text in `Typography` and leaves elements alone. Nested fragments are opened first,
 * so text inside them is found as well.
 */
import { Children, Fragment, isValidElement, type ReactNode } from 'react'
import { Typography, type TypographyProps } from './Typography'

const isText = (piece: ReactNode) => typeof piece === 'string' || typeof piece === 'number'

const piecesOf = (children: ReactNode): ReactNode[] =>
  Children.toArray(children).flatMap((child) =>
    isValidElement<{ children?: ReactNode }>(child) && child.type === Fragment ? piecesOf(child.props.children) : child,
  )

/** Draws plain text in the given type; elements stay as the caller drew them. */
export function TextOr({ children, ...typography }: TypographyProps) {
  const pieces = piecesOf(children)
  // Text and numbers alone stay together in one `Typography` and flow as one line of words. With
  // no pieces, nothing is drawn.
  if (pieces.length > 0 && pieces.every(isText)) return <Typography {...typography}>{children}</Typography>
  return pieces.map((piece) =>
    isText(piece) ? (
      <Typography key={piece} {...typography}>
        {piece}
      </Typography>
    ) : (
      piece
    ),
  )
}
