/*
 * Shows the price section in a modal and keeps price and option in local state until they are
 * applied. The section's slider and credit options write to that state, and the caller receives
 * both values together. Lending data comes in as a prop and is provided again as context, from
 * which the section reads it.
 */
import type { LendingData } from '@kuvo/shared-state'
import { useState } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import type { PriceOption } from '../creditPrices'
import { LendingDataContext } from '../LendingDataContext'
import { FiltersPriceSection } from '../price/FiltersPriceSection'
import { usePriceSection } from '../price/usePriceSection'
import type { PriceRange } from '../values'
import { ChoiceModal } from './ChoiceModal'

interface PriceModalProps {
  priceRange: PriceRange
  priceOption: PriceOption
  /** The modal stands outside the results, which know it. */
  lendingData: Partial<LendingData>
  hideModal: () => void
  onApply: (price: PriceRange, option: PriceOption) => void
}

export function FiltersPriceModalContent({
  priceRange,
  priceOption,
  lendingData,
  hideModal,
  onApply,
}: PriceModalProps) {
  // Starts without a selection and not with the applied one, so that a selection here means
  // something was touched.
  const [price, setPrice] = useState<PriceRange>({})
  // Goes out just along with a price: an option that was changed without any price being selected
  // is dropped on applying.
  const [option, setOption] = useState(priceOption)
  const { reset, ...section } = usePriceSection({ priceRange, selectedPrice: price, setSelectedPrice: setPrice })
  return (
    <ChoiceModal
      onApply={() => {
        hideModal()
        // Whoever touched nothing changes nothing.
        if (price.selected) onApply(price, option)
      }}
      onReset={() => {
        // A credit option must not stay marked once its prices are taken back.
        setOption('range')
        reset()
      }}
    >
      {/* A modal is a window of its own, in which the slider feels no finger unless told so. */}
      <GestureHandlerRootView style={{ flex: 0 }}>
        <LendingDataContext value={lendingData}>
          <FiltersPriceSection
            {...section}
            priceRange={priceRange}
            priceSelected={price}
            priceSelectedOption={option}
            setPriceSelected={setPrice}
            setPriceSelectedOption={setOption}
          />
        </LendingDataContext>
      </GestureHandlerRootView>
    </ChoiceModal>
  )
}
