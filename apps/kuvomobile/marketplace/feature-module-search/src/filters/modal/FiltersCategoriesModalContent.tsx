/*
 * Lets somebody choose categories in a modal without touching the applied ones until they confirm.
 * The choice lives in a local copy that the category list reads and writes; applying hands that
 * copy to the caller, and closing the modal otherwise discards it.
 */
import type { MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterCategories } from '../categories/FilterCategories'
import type { FilterCategory, LevelledCategory } from '../values'
import { ChoiceModal } from './ChoiceModal'

interface CategoriesModalProps {
  source: MARKETPLACE_FILTER_SOURCE
  categories: FilterCategory[]
  selectedCategories: LevelledCategory[]
  hideModal: () => void
  onApply: (categories: LevelledCategory[]) => void
}

export function FiltersCategoriesModalContent({
  source,
  categories,
  selectedCategories,
  hideModal,
  onApply,
}: CategoriesModalProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'filters.categories' })
  // Read from the prop at the first render alone; later changes of the prop don't reach an open
  // modal.
  const [selected, setSelected] = useState(selectedCategories)
  return (
    <ChoiceModal
      title={t('title')}
      onApply={() => {
        // The modal is told to close before the new choice is handed on.
        hideModal()
        onApply(selected)
      }}
      onReset={selected.length > 0 ? () => setSelected([]) : undefined}
    >
      <FilterCategories
        source={source}
        categories={categories}
        selectedCategories={selected}
        setSelectedCategories={setSelected}
      />
    </ChoiceModal>
  )
}
