import type { ReactNode } from 'react'
import { textOf } from '../text/textOf'

/** From here on a label is a decision in many words. */
const many = 24

/** A button's label is there to be read whole: an amount shrinks on its line, a long decision takes a second one. */
export const labelFit = (label: ReactNode, isLow = false) =>
  ({ adjustsFontSizeToFit: true, numberOfLines: !isLow && (textOf(label)?.length ?? 0) > many ? 2 : 1 }) as const
