import { WINDOW_WIDTH } from '@kuvo/ui-components'

export const NUM_COLUMNS = 2
/** On both sides of a row together. */
export const TOTAL_PADDING_WIDTH = 48
export const SCREEN_WIDTH = WINDOW_WIDTH
export const GAP = 12

export const CARD_WIDTH = (SCREEN_WIDTH - TOTAL_PADDING_WIDTH - GAP * (NUM_COLUMNS - 1)) / NUM_COLUMNS
