import type { LendingIncentive } from '@kuvo/shared-state'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { BenefitsModal } from './BenefitsModal'

/** Opens the detail of these incentives; without any there is nothing to open. */
export function useBenefitsModal(incentives: LendingIncentive[] | undefined) {
  const { showModal, hideModal } = useContext(ModalContext)
  if (!incentives?.length) return undefined
  return () =>
    showModal({
      closable: true,
      onCancel: hideModal,
      content: <BenefitsModal hideModal={hideModal} incentives={incentives} />,
    })
}
