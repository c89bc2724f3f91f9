import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ReactNode } from 'react'
import { ModalButton } from '../blocks'

interface InfoModalProps {
  title: string
  /** On the button that closes it. */
  cta: string
  onCloseModal: () => void
  children: ReactNode
}

/** One word explained, for the shared dialog. */
export const InfoModal = ({ title, cta, onCloseModal, children }: InfoModalProps) => (
  <>
    <Modal.Header>
      <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong">
        {title}
      </Typography>
    </Modal.Header>
    <Modal.Content>{children}</Modal.Content>
    <Modal.Footer>
      <ModalButton onPress={onCloseModal}>{cta}</ModalButton>
    </Modal.Footer>
  </>
)
