import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext, useEffect } from 'react'
import type { Journey } from './useJourney'

/** Dialogs stand above the journeys: one that asks a person something must not be there for the next. */
export function useDialogsEndWith(journey: Journey) {
  const { hideModal } = useContext(ModalContext)
  useEffect(() => hideModal, [journey, hideModal])
}
