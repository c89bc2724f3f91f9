import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { openURLExternally } from '@kuvo/utils'
import { Trans, useTranslation } from 'react-i18next'
import { Link, ModalButton, Paragraph, Title } from '../widgets/ModalText'
import { termsAndConditionsUrl } from './termsAndConditionsUrl'

/** What the credit line is, for the shared dialog. */
export function CupoModal({ onCloseModal }: { onCloseModal: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'big-cupo.modal' })
  const terms = <Link key="terms" onPress={() => void openURLExternally(termsAndConditionsUrl)} />
  return (
    <>
      <Modal.Header>
        <Title>{t('title')}</Title>
      </Modal.Header>
      <Modal.Content>
        <Paragraph>{t('description')}</Paragraph>
        <Paragraph>
          <Trans t={t} i18nKey="terms-and-conditions-label" components={[terms]} />
        </Paragraph>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={onCloseModal}>{t('cta')}</ModalButton>
      </Modal.Footer>
    </>
  )
}
