import { FilterKey, type LendingData, type SearchFilter } from '@kuvo/shared-state'
import { CupoState } from '../vocabulary/filters'
import { DEFAULT_PRICE_RANGE, type PriceRange } from './values'

/** With the credit line, with the pre-approved amount, or freely on the slider. */
export type PriceOption = 'cupo' | 'preapproval' | 'range'
type CreditOption = Exclude<PriceOption, 'range'>

interface Ends {
  /** The slider's ends as they stand. */
  lowValue: number
  highValue: number
  lendingData?: Partial<LendingData>
}

/** Nothing for an offer that isn't there. */
export function pricesOf(option: PriceOption, { lowValue, highValue, lendingData = {} }: Ends) {
  const { cupo, preaproval } = lendingData
  const balance = cupo?.remainingBalance
  const between = (from: number, to: number) =>
    // The end is what somebody can pay: a small one moves the start, never the other way round.
    ({ from: to < from ? 0 : from, to })
  if (option === 'range') return between(lowValue, highValue)
  if (option === 'cupo') return between(DEFAULT_PRICE_RANGE.minPrice, balance || highValue)
  if (!preaproval) return
  const to = preaproval.amount || highValue
  // The larger one is for what the credit line doesn't reach.
  if (preaproval.type === 'zuveri') return between(balance ? balance + 1 : lowValue, to)
  return between(DEFAULT_PRICE_RANGE.minPrice, to)
}

/** The credits with which something can be paid today, and what they reach. */
export function creditsOf(lendingData: Partial<LendingData> = {}) {
  const { cupo, preaproval } = lendingData
  const isUsable = cupo?.state.value === CupoState.AVAILABLE && cupo.isPurchaseAffordable !== false
  const amounts: [CreditOption, number | undefined][] = [
    ['cupo', isUsable ? cupo.remainingBalance : 0],
    ['preapproval', preaproval?.isExpired ? 0 : preaproval?.amount],
  ]
  return amounts.flatMap(([option, amount]) => {
    const prices = amount ? pricesOf(option, { lowValue: 0, highValue: 0, lendingData }) : undefined
    return amount && prices ? [{ option, amount, prices }] : []
  })
}

/** The price that filters ask for; an end is missing where they don't. */
export function chosenPriceIn(filters: SearchFilter[]) {
  const amountOf = (key: string) => {
    const value = Number(filters.find((filter) => filter.key === key)?.value || Number.NaN)
    return Number.isNaN(value) ? undefined : value
  }
  return { from: amountOf(FilterKey.MIN_PRICE), to: amountOf(FilterKey.MAX_PRICE) }
}

/** The credit whose prices are asked for: results are called after it. */
export function lendingProductOf(filters: SearchFilter[], lendingData?: Partial<LendingData>) {
  const { from, to } = chosenPriceIn(filters)
  return creditsOf(lendingData).find(({ prices }) => prices.from === (from ?? 0) && prices.to === to)?.option ?? ''
}

/** A credit's limit holds even where nothing dearer was found: the next search may find it. */
export const limitsOf = (price: PriceRange, option: PriceOption): PriceRange =>
  option === 'range' ? price : { selected: price.selected }
