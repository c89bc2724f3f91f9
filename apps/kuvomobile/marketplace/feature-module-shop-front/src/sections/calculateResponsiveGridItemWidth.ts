import { WINDOW_WIDTH } from '@kuvo/ui-components'

/** Two tiles and the gap between them fill a row. */
export const calculateResponsiveGridItemWidth = (horizontalPadding = 32, gap = 16, windowWidth = WINDOW_WIDTH) =>
  Math.max(80, Math.floor((windowWidth - horizontalPadding - gap) / 2))
