import { ampli } from '@kuvo/data-access-analytics'
import { ModalContext, ModalMode } from '@kuvo/ui-components-mobile-legacy'
import { type ComponentType, use } from 'react'

/** Explains something from the bottom of the screen, and tells analytics so each time. */
export function useInfoModal(modalName: string, Content: ComponentType<{ onCloseModal: () => void }>) {
  const { showModal, hideModal } = use(ModalContext)
  return () => {
    ampli.viewModal({ modalName })
    showModal({ mode: ModalMode.BOTTOM, content: <Content onCloseModal={hideModal} />, onCancel: hideModal })
  }
}
