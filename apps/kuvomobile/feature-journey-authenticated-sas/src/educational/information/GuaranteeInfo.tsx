/*
 * Turns its children into a link that opens an explanation of the guarantee. The handler gives the
 * modal component to `useInfoModal` under the guarantee event, and gets back the function that a
 * press on the link calls.
 */
import { LendingModuleConstants } from '@kuvo/feature-module-lending'
import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ModalButton } from '../blocks'
import { TextLink } from './TextLink'
import { useInfoModal } from './useInfoModal'

export function GuaranteeInfoHandler({ children }: { children: ReactNode }) {
  const open = useInfoModal(LendingModuleConstants.MODAL_EVENTS.GUARANTEE_MODAL, GuaranteeInfoModal)
  return <TextLink onPress={open}>{children}</TextLink>
}

/**
 * The handler passes this as a component, without props: `onCloseModal` has to come from whatever
 * renders the modal.
 */
function GuaranteeInfoModal({ onCloseModal }: { onCloseModal: () => void }) {
  // The prefix goes before each key, so `title` is looked up as
  // `zuveri.guarantee-info-modal.title`.
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'zuveri.guarantee-info-modal' })
  return (
    <>
      <Modal.Header>
        <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
      </Modal.Header>
      <Modal.Content>
        <Typography variant="BodySmDefault" color="ColorTextBaseWeak">
          {t('description')}
        </Typography>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={onCloseModal}>{t('cta')}</ModalButton>
      </Modal.Footer>
    </>
  )
}
