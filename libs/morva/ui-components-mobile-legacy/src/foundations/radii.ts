import type { MorvaTokens } from '@kuvo/ui-theme'

export type Rounded = 4 | 8 | 12 | 16 | 24 | 'full'

const tokenOf = {
  4: 'BorderRadiusRound4',
  8: 'BorderRadiusRound8',
  12: 'BorderRadiusRound12',
  16: 'BorderRadiusRound16',
  24: 'BorderRadiusRound24',
  full: 'BorderRadiusRoundFull',
} as const satisfies Record<Rounded, keyof MorvaTokens>

/** The corner radius of a step, or no style when a component is given none. */
export const roundedStyle = (tokens: MorvaTokens, rounded?: Rounded) =>
  rounded === undefined ? undefined : { borderRadius: tokens[tokenOf[rounded]] }
