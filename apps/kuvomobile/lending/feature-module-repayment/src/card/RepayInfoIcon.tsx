import { ampli } from '@kuvo/data-access-analytics'
import { useActiveZuveriLoans } from '@kuvo/shared-feature-lending'
import { Icon, Modal, ModalContext, Typography } from '@kuvo/ui-components-mobile-legacy'
import { TouchArea } from '@kuvo/ui-primitives'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable } from 'react-native'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'

export function RepayInfoIcon() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repay.info-modal' })
  const { userHasActiveZuveriLoans } = useActiveZuveriLoans()
  const { showModal, hideModal } = use(ModalContext)

  function explain() {
    ampli.selectNextPaymentDetails()
    showModal({
      content: <RepayInfoModal hasZuveriLoans={userHasActiveZuveriLoans} onCloseModal={hideModal} />,
      onCancel: hideModal,
    })
  }

  return (
    <Pressable role="button" aria-label={t('title')} onPress={explain}>
      <TouchArea />
      <Icon name="info" size="sm" color="ColorIconPrimaryDefault" />
    </Pressable>
  )
}

interface RepayInfoModalProps {
  hasZuveriLoans?: boolean
  onCloseModal: () => void
}

/** What the next payment is made of. */
export function RepayInfoModal({ hasZuveriLoans = false, onCloseModal }: RepayInfoModalProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repay.info-modal' })
  const paragraphs = [
    'description',
    'value-of-cupo-purchases',
    ...(hasZuveriLoans ? ['value-of-no-cupo-purchases'] : []),
    'interests',
    'overdue-interests',
  ]
  return (
    <>
      <Modal.Header>
        <Typography variant="HeadlineSmDefault">{t('title')}</Typography>
      </Modal.Header>
      <Modal.Content>
        {paragraphs.map((key) => (
          <Typography key={key} variant="BodySmDefault" color="ColorTextBaseDefault">
            {t(key)}
          </Typography>
        ))}
      </Modal.Content>
      <Modal.Footer>
        <RepaymentStepWizardButton onPress={onCloseModal}>{t('button')}</RepaymentStepWizardButton>
      </Modal.Footer>
    </>
  )
}
