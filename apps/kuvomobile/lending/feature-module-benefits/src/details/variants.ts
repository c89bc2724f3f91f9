import type { MappedChallenge } from '../aggregation/items'

export interface VariantProps {
  /** Without one nothing is drawn. */
  challenge?: MappedChallenge
  /** Leaves the page. */
  handleClose: () => void
}

export interface FilledVariantProps extends VariantProps {
  challenge: MappedChallenge
}
