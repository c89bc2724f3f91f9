import type { LendingData } from '@kuvo/shared-state'
import { CupoState } from '../vocabulary/filters'
import { type PriceOption, pricesOf } from './creditPrices'
import type { PriceRange } from './values'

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

export const useFiltersPriceSection = ({
  priceRange: { minPrice, maxPrice },
  setPriceSelected,
  setPriceSelectedOption,
  ...ends
}: PriceSection) => ({
  handleRadioButtonPress: (option: PriceOption) => {
    setPriceSelectedOption(option)
    const selected = pricesOf(option, ends)
    if (selected) setPriceSelected({ minPrice, maxPrice, selected })
  },
})
