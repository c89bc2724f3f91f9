import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { useState } from 'react'
import { UpsellModal, type UpsellProduct } from './UpsellModal'

export function useUpsellModal() {
  const [isVisible, setVisible] = useState(false)
  const showUpsellModal = () => setVisible(true)
  const closeUpsellModal = () => setVisible(false)
  const renderUpsellModal = ({ productDescription = '', ...product }: UpsellProduct) => (
    <Modal.Root visible={isVisible} onCancel={closeUpsellModal}>
      <UpsellModal {...product} productDescription={productDescription} onClose={closeUpsellModal} />
    </Modal.Root>
  )
  return { renderUpsellModal, showUpsellModal, closeUpsellModal }
}
