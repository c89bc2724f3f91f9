import { formatCurrency } from '@kuvo/currency-util-format'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { ModalButton, ModalPriceContainer, ModalText, PriceRow, Title } from '../widgets/ModalText'
import { LendingModalContext } from './LendingModalContext'

/** What a loan is, with its figures. */
export function LendingModal({ onCloseModal }: { onCloseModal: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'loan-modal' })
  const { term, applicableRate, approvedAmount, modalType } = useContext(LendingModalContext)
  return (
    <>
      <Modal.Header>
        <Title>{t(`${modalType}.title`)}</Title>
      </Modal.Header>
      <Modal.Content>
        <ModalText>{t(`${modalType}.description`)}</ModalText>
        <ModalPriceContainer>
          <PriceRow label={t('approved-amount')} value={formatCurrency(approvedAmount)} />
          {term > 0 && <PriceRow label={t('term')} value={t('months', { count: term })} />}
          {applicableRate !== '' && <PriceRow label={t('rate')} value={applicableRate.replace('.', ',')} />}
        </ModalPriceContainer>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={onCloseModal}>{t('cta')}</ModalButton>
      </Modal.Footer>
    </>
  )
}
