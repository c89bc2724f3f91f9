import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { type ConfiguredSection, mapValuePropositionModalSections } from './mapValuePropositionModalSections'
import { ValuePropositionModal } from './ValuePropositionModal'

interface ValueProposition {
  modalData: { title: string; sections?: ConfiguredSection[]; 'tyc-url'?: string }
  userType?: string
}

export function useValuePropositionModal({ modalData, userType = 'OTHER' }: ValueProposition) {
  const { showModal, hideModal } = useContext(ModalContext)
  const { title, sections, 'tyc-url': tycUrl } = modalData
  const mapped = sections && mapValuePropositionModalSections(sections, userType)
  const handleShowValuePropositionModal = () =>
    showModal({
      onCancel: hideModal,
      content: <ValuePropositionModal hideModal={hideModal} title={title} sections={mapped} tycUrl={tycUrl} />,
    })
  return { handleShowValuePropositionModal }
}
