/*
 * Fills a modal with the document's name, a description and a button to accept.
 */
import { Button, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import type { LegalPage, ProfileT } from './addressOf'

interface ModalTermsContentProps {
  page: LegalPage
  /**
   * Takes the answer first and returns the press handler, so calling it with `true` during render
   * doesn't accept anything yet.
   */
  handleAcceptance: (isAgreed: boolean) => () => void
  t: ProfileT
}

export const ModalTermsContent = ({ page, handleAcceptance, t }: ModalTermsContentProps) => (
  <>
    <Modal.Header>
      <Typography variant="HeadlineMdDefault">{t(`${page}.tab-name`)}</Typography>
    </Modal.Header>
    <Modal.Content>
      <Typography variant="BodySmDefault">{t('terms-modal.description')}</Typography>
    </Modal.Content>
    <Modal.Footer>
      <Button onPress={handleAcceptance(true)}>{t('terms-modal.accept')}</Button>
    </Modal.Footer>
  </>
)
