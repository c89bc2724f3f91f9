import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { DEFAULT_PRICE_RANGE, type PriceRange } from '../values'

export const boundsOf = ({ minPrice, maxPrice }: PriceRange) => ({
  minPrice: minPrice || DEFAULT_PRICE_RANGE.minPrice,
  maxPrice: maxPrice || DEFAULT_PRICE_RANGE.maxPrice,
})

function endsOf(priceRange: PriceRange) {
  const { minPrice, maxPrice } = boundsOf(priceRange)
  const { from, to } = priceRange.selected ?? {}
  return { from: from || minPrice, to: to || maxPrice }
}

interface PriceSection {
  priceRange: PriceRange
  /** What was chosen since the answer came; nothing selected stands for what the answer tells itself. */
  selectedPrice?: PriceRange
  setSelectedPrice: (price: PriceRange) => void
}

export function usePriceSection({ priceRange, selectedPrice, setSelectedPrice }: PriceSection) {
  const [{ from: lowValue, to: highValue }, setEnds] = useState(() => selectedPrice?.selected ?? endsOf(priceRange))
  const bounds = boundsOf(priceRange)

  const followed = useRef(priceRange)
  const follow = useEffectEvent(() => {
    setEnds(endsOf(priceRange))
    // Else another price would be applied than the one that shows.
    setSelectedPrice({})
  })
  useEffect(() => {
    if (followed.current === priceRange) return
    followed.current = priceRange
    follow()
  }, [priceRange])

  function handleSliderChange(from: number, to: number) {
    setEnds({ from, to })
    setSelectedPrice({ ...bounds, selected: { from, to } })
  }
  return { lowValue, highValue, handleSliderChange, reset: () => handleSliderChange(bounds.minPrice, bounds.maxPrice) }
}
