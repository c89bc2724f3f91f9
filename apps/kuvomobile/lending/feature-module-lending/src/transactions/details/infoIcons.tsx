import { ampli } from '@kuvo/data-access-analytics'
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'
import { InfoButton } from '../../widgets/InfoButton'
import { ModalButton, ModalText, Title } from '../../widgets/ModalText'

interface ModalProps {
  onCloseModal: () => void
}

export const UnpaidPrincipalInfoIcon = () => (
  <InfoButton content={(onCloseModal) => <UnpaidPrincipalInfoModal onCloseModal={onCloseModal} />} />
)

export const UnpaidPrincipalInfoModal = ({ onCloseModal }: ModalProps) => (
  <Explanation keyPrefix="transactions.details.bnpl.unpaid-principal-info-modal" onCloseModal={onCloseModal} />
)

export const GuaranteeInfoIcon = ({ guaranteeFeeRate }: { guaranteeFeeRate: number }) => (
  <InfoButton
    onOpen={() => ampli.viewGuaranteeModal()}
    content={(onCloseModal) => <GuaranteeInfoModal guaranteeFeeRate={guaranteeFeeRate} onCloseModal={onCloseModal} />}
  />
)

export const GuaranteeInfoModal = ({ guaranteeFeeRate, onCloseModal }: ModalProps & { guaranteeFeeRate: number }) => (
  <Explanation
    keyPrefix="transactions.details.bnpl.payment-distribution.guarantee-info-modal"
    // "5,5" as people write it here.
    values={{ guaranteeFeeRate: String(guaranteeFeeRate).replace('.', ',') }}
    onCloseModal={onCloseModal}
  />
)

interface ExplanationProps extends ModalProps {
  keyPrefix: string
  values?: Record<string, string>
}

function Explanation({ keyPrefix, values = {}, onCloseModal }: ExplanationProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix })
  return (
    <>
      <Modal.Header>
        <Title>{t('title')}</Title>
      </Modal.Header>
      <Modal.Content>
        <ModalText>{t('description', values)}</ModalText>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={onCloseModal}>{t('cta')}</ModalButton>
      </Modal.Footer>
    </>
  )
}
