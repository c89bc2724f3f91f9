/*
 * Builds and opens the dialog that explains premium credit, in a Cupo or a Zuveri version. The
 * hook takes the modal context during render and gives back a function for a later press; that
 * function shows the dialog with the chosen state. The dialog picks its body by state, and both
 * bodies share one footer button, whose press closes it.
 */
import { Modal, ModalContext, Typography } from '@kuvo/ui-components-mobile-legacy'
import { IconName } from '@kuvo/ui-kit'
import { use } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { ModalButton } from '../blocks'
import { Benefit, PremiumBadge } from './parts'

export const PremiumCategoriesStates = { CUPO: 'CUPO', ZUVERI: 'ZUVERI' } as const
/**
 * Takes the keys as the union, which works because each key equals its value; an entry whose value
 * differed from its key would not fit this type.
 */
export type PremiumCategoriesStates = keyof typeof PremiumCategoriesStates

interface PremiumModalProps {
  state: PremiumCategoriesStates
  onCloseModal: () => void
  hideModal: () => void
}

/** Opens the dialog that tells what a premium credit comes with. */
export function usePremiumModal(state: PremiumCategoriesStates) {
  const { showModal, hideModal } = use(ModalContext)
  return () =>
    showModal({
      content: <PremiumModal state={state} onCloseModal={hideModal} hideModal={hideModal} />,
      onCancel: hideModal,
    })
}

/**
 * CUPO is the one state tested for, so a state added later would show the Zuveri body until it
 * gets a branch here.
 */
export function PremiumModal({ state, onCloseModal, hideModal }: PremiumModalProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.cupo-modal' })
  function close() {
    onCloseModal()
    hideModal()
  }
  return (
    <>
      {state === PremiumCategoriesStates.CUPO ? <PremiumModalCupo /> : <PremiumModalZuveri />}
      <Modal.Footer>
        <ModalButton onPress={close}>{t('button')}</ModalButton>
      </Modal.Footer>
    </>
  )
}

const PremiumModalHeader = ({ title, badge }: { title: string; badge: string }) => (
  <Modal.Header>
    <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong">
      {title}
    </Typography>
    <PremiumBadge>{badge}</PremiumBadge>
  </Modal.Header>
)

/**
 * Each first entry serves twice: 'cupo-benefit-1' is the key of the text, and
 * 'cupo-benefit-1_initial' that of the bold lead. A new row needs both translations.
 */
const cupoBenefits = [
  ['cupo-benefit-1', IconName.Bag],
  ['cupo-benefit-2', IconName.CurrencyCircleDollar],
  ['cupo-benefit-3', IconName.HandCoins],
  ['cupo-benefit-4', IconName.EventUpcoming],
] as const

function PremiumModalCupo() {
  // This scoped t is handed to Trans too, so that its keys are looked up under the same prefix as
  // the title.
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.cupo-modal' })
  return (
    <>
      <PremiumModalHeader title={t('title')} badge={t('badge')} />
      <Modal.Content>
        {cupoBenefits.map(([benefit, icon]) => (
          <Benefit key={benefit} icon={icon} lead={t(`${benefit}_initial`)}>
            <Trans t={t} i18nKey={benefit} />
          </Benefit>
        ))}
      </Modal.Content>
    </>
  )
}

function PremiumModalZuveri() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.zuveri-modal' })
  return (
    <>
      <PremiumModalHeader title={t('title')} badge={t('badge')} />
      <Modal.Content>
        <Benefit icon={IconName.Bag} lead={t('benefit-1-inital')}>
          {t('benefit-1')}
        </Benefit>
        <Benefit icon={IconName.CurrencyCircleDollar} lead={t('benefit-2-initial')}>
          {t('benefit-2')}
        </Benefit>
      </Modal.Content>
    </>
  )
}
