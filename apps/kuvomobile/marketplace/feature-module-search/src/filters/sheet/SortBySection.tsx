import { PRODUCT_SORTING_OPTIONS } from '@kuvo/shared-state'
import { RadioButton } from '@kuvo/ui-kit'
import { View } from 'react-native'
import type { FilterSection } from './markChosen'
import { OptionRow } from './OptionRow'

interface SortBySectionProps {
  options?: FilterSection['options']
  currentSort: PRODUCT_SORTING_OPTIONS | ''
  onSortingChange: (sort: PRODUCT_SORTING_OPTIONS) => void
}

export function SortBySection(props: SortBySectionProps) {
  const { normalizedOptions, selectedValue, handleValueChange } = useSortBySection(props)
  return (
    <View role="radiogroup">
      {normalizedOptions.map(({ key, name }) => (
        <OptionRow key={key} name={name} isChosen={key === selectedValue}>
          <RadioButton
            testID={`radio-button-${key}`}
            aria-label={name}
            value={key}
            checked={key === selectedValue}
            onValueChange={handleValueChange}
          />
        </OptionRow>
      ))}
    </View>
  )
}

const isProductSort = (value: unknown): value is PRODUCT_SORTING_OPTIONS =>
  typeof value === 'string' && Object.hasOwn(PRODUCT_SORTING_OPTIONS, value)

export function useSortBySection({ options, currentSort, onSortingChange }: SortBySectionProps) {
  const normalizedOptions = (options ?? []).filter(({ key }) => isProductSort(key))
  return {
    normalizedOptions,
    selectedValue:
      currentSort ||
      (normalizedOptions.find(({ selected }) => selected)?.key ?? PRODUCT_SORTING_OPTIONS.RELEVANCE_DESC),
    handleValueChange: (value: unknown) => {
      if (isProductSort(value)) onSortingChange(value)
    },
  }
}
