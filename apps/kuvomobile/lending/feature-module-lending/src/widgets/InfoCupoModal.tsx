import { Modal, ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { ModalButton, ModalText, Title } from './ModalText'

export function InfoCupoModal() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'zuveri.educational-cards-modal' })
  const { hideModal } = useContext(ModalContext)
  return (
    <>
      <Modal.Header>
        <Title>{t('title-cupo-info')}</Title>
      </Modal.Header>
      <Modal.Content>
        <ModalText>{t('description-cupo-info')}</ModalText>
        <ModalText color="ColorTextBaseStrong">{t('warning-cupo-message')}</ModalText>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={hideModal}>{t('understood')}</ModalButton>
      </Modal.Footer>
    </>
  )
}
