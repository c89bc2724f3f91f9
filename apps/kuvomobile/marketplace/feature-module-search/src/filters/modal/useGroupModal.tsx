/*
 * Opens filter modals from the bottom of the screen through the shared modal context. A group's
 * key picks the content component, which gets the group and the callback along with the means to
 * close itself.
 */
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { type ReactNode, use } from 'react'
import type { GenericFilter } from '../values'
import { FiltersModals } from './FiltersModals'

/**
 * Partial, so that looking up a key that isn't listed is typed as possibly undefined and needs the
 * default.
 */
const GenericModalsContentMap: Partial<Record<string, typeof FiltersModals.Default>> = {
  brand: FiltersModals.Brand,
  colores: FiltersModals.Color,
  sellername: FiltersModals.Seller,
  talla: FiltersModals.Size,
}

export function useFilterModal() {
  const { showModal, hideModal } = use(ModalContext)
  return {
    hideModal,
    // Cancelling just closes the modal; no choice is handed on.
    show: (content: ReactNode) => showModal({ content, mode: 'bottom', closable: true, onCancel: hideModal }),
  }
}

/** Opens a group's values; `onApply` gets it with the chosen ones marked. */
export function useGroupModal() {
  const { show, hideModal } = useFilterModal()
  return (filter: GenericFilter, onApply: (filter: GenericFilter) => void) => {
    const Content = GenericModalsContentMap[filter.key] ?? FiltersModals.Default
    show(<Content filter={filter} hideModal={hideModal} onApply={onApply} />)
  }
}
