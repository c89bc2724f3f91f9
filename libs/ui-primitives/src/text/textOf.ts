import type { ReactNode } from 'react'

const isText = (piece: ReactNode) => typeof piece === 'string' || typeof piece === 'number'

/** `Pagar {amount}` arrives as two pieces of text; it is one label all the same. Elements have no text of their own. */
export function textOf(children: ReactNode) {
  const pieces: ReactNode[] = Array.isArray(children) ? children : [children]
  return pieces.length > 0 && pieces.every(isText) ? pieces.join('') : undefined
}
