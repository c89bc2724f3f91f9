import { FiltersPriceSection } from '../price/FiltersPriceSection'
import { usePriceSection } from '../price/usePriceSection'
import type { PriceRange } from '../values'
import type { PriceState } from './useFiltersScreen'

interface PriceSectionProps {
  priceRange: PriceRange
  priceState: PriceState
}

export function PriceSection({
  priceRange,
  priceState: { selectedPrice, setSelectedPrice, selectedPriceOption, setSelectedPriceOption },
}: PriceSectionProps) {
  const { lowValue, highValue, handleSliderChange } = usePriceSection({ priceRange, selectedPrice, setSelectedPrice })
  return (
    <FiltersPriceSection
      lowValue={lowValue}
      highValue={highValue}
      priceRange={priceRange}
      priceSelected={selectedPrice}
      priceSelectedOption={selectedPriceOption}
      setPriceSelectedOption={setSelectedPriceOption}
      setPriceSelected={setSelectedPrice}
      handleSliderChange={handleSliderChange}
    />
  )
}
