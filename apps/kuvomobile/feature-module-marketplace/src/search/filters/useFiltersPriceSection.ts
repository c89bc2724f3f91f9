import type { LendingData } from '@kuvo/shared-state'
import { CupoState } from '../../vocabulary/filters'
import { DEFAULT_PRICE_RANGE, type PriceRange } from './values'

/** With the credit line, with the pre-approved amount, or freely on the slider. */
export type PriceOption = 'cupo' | 'preapproval' | 'range'

interface Person {
  isGuest: boolean
  lendingData?: Partial<LendingData>
}

/** Whoever could pay with credit is offered its amounts; everybody else the slider alone. */
export function useFiltersPriceSectionVisibleSections({ isGuest, lendingData: { cupo, preaproval } = {} }: Person) {
  const state = cupo?.state.value
  const isClosed = state === CupoState.CANCELED || state === CupoState.FROZEN
  const showOptionsPriceFilter = !isGuest && Boolean(cupo || preaproval) && !isClosed
  return { showOptionsPriceFilter, showSimplePriceFilter: !showOptionsPriceFilter }
}

interface PriceSection {
  /** The slider's ends as they stand. */
  lowValue: number
  highValue: number
  priceRange: PriceRange
  lendingData?: Partial<LendingData>
  setPriceSelected: (price: PriceRange) => void
  setPriceSelectedOption: (option: PriceOption) => void
}

export function useFiltersPriceSection({
  lowValue,
  highValue,
  priceRange: { minPrice, maxPrice },
  lendingData: { cupo, preaproval } = {},
  setPriceSelected,
  setPriceSelectedOption,
}: PriceSection) {
  const balance = cupo?.remainingBalance
  const rangeOf = (option: PriceOption) => {
    if (option === 'range') return { from: lowValue, to: highValue }
    if (option === 'cupo') return { from: DEFAULT_PRICE_RANGE.minPrice, to: balance || highValue }
    if (!preaproval) return
    const to = preaproval.amount || highValue
    // The larger one is for what the credit line doesn't reach.
    if (preaproval.type === 'zuveri') return { from: balance ? balance + 1 : lowValue, to }
    return { from: DEFAULT_PRICE_RANGE.minPrice, to }
  }
  return {
    handleRadioButtonPress: (option: PriceOption) => {
      setPriceSelectedOption(option)
      const range = rangeOf(option)
      if (!range) return
      // The end is what somebody can pay: a small one moves the start, never the other way round.
      const selected = range.to < range.from ? { from: 0, to: range.to } : range
      setPriceSelected({ minPrice, maxPrice, selected })
    },
  }
}
