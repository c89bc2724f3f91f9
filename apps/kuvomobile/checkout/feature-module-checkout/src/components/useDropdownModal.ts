import { useState } from 'react'
import { useTranslation } from 'react-i18next'

export interface DropdownOption {
  label: string
  value?: string | number
}

export interface DropdownProps<Option extends DropdownOption> {
  initialSelectedValue?: string
  items: Option[]
  /** Hears of the choice when the list closes. */
  onSelect?: (value: string) => void
  onClose?: () => void
}

/** A list to choose one from; nothing is chosen until it closes. */
export function useDropdownModal<Option extends DropdownOption>({
  initialSelectedValue,
  items,
  onSelect,
  onClose,
}: DropdownProps<Option>) {
  const { t: checkoutTranslator } = useTranslation('feature-module-checkout', {
    keyPrefix: 'screens.address-management-form',
  })
  const [selectedValue, setSelectedValue] = useState(initialSelectedValue)
  const [filterText, setFilterText] = useState('')
  const [isFocused, setIsFocused] = useState(false)
  const wanted = filterText.trim().toLowerCase()
  return {
    selectedValue,
    filterText,
    filteredItems: wanted ? items.filter(({ label }) => label.toLowerCase().includes(wanted)) : items,
    isFocused,
    checkoutTranslator,
    handleValueChange: (value: string | number) => setSelectedValue(String(value)),
    handleFilterChange: setFilterText,
    handleFilterClear: () => setFilterText(''),
    handleFilterFocus: () => setIsFocused(true),
    handleFilterBlur: () => setIsFocused(false),
    handleClose() {
      if (selectedValue) onSelect?.(selectedValue)
      onClose?.()
    },
  }
}
