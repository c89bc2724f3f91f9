import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { use, useEffect, useState } from 'react'
import { StillLoadingModal } from './StillLoadingModal'

const LONG_MS = 120_000

/** For whoever has waited for long: a word about why. */
export function useStillLoadingModal() {
  const [showStillLoadingButton, setShowStillLoadingButton] = useState(false)
  const { showModal, hideModal } = use(ModalContext)
  useEffect(() => {
    const timer = setTimeout(() => setShowStillLoadingButton(true), LONG_MS)
    return () => clearTimeout(timer)
  }, [])
  return {
    showStillLoadingButton,
    openStillLoadingModal: () =>
      showModal({ mode: 'bottom', content: <StillLoadingModal hideModal={hideModal} />, onCancel: hideModal }),
  }
}
