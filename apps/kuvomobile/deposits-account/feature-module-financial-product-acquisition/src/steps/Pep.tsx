import { TagReplacer, Touchable } from '@kuvo/ui-components'
import { Modal, ModalContext, ModalMode } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { KUVO_INFORMATION, useContactSupport } from '@kuvo/util-contact-channels'
import { openURLExternally } from '@kuvo/utils'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { Components } from '../layout/Components'
import { StepScreen } from '../layout/StepScreen'
import { useStepForm } from '../layout/useStepForm'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { getDefaultValues, schema } from './pep'

/** Whether somebody, or a relative of theirs, holds a public office that the law names. */
export function Pep() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.pep' })
  const { goToNextAction, events } = useDepositsAccountNavigationContext()
  const { control, handleSubmit } = useStepForm(schema(t), getDefaultValues)
  const submit = handleSubmit((pepStatusDeclaration) => goToNextAction({ pepStatusDeclaration }))
  const { showModal, hideModal } = use(ModalContext)
  const { handleWhatsappContactCF } = useContactSupport()
  const styles = useStyles()
  const answers = [
    { label: t('yes'), value: true },
    { label: t('no'), value: false },
  ]

  function handleContactSupport() {
    events.SELECT_CF_SUPPORT_CONTACT({ contactDetail: 'PEP declaration' })
    handleWhatsappContactCF()
  }
  const explain = () =>
    showModal({
      mode: ModalMode.BOTTOM,
      content: (
        <PepInfoModal
          onCloseModal={hideModal}
          // Android shows no PDF inside the app.
          handlePepDetails={() => void openURLExternally(KUVO_INFORMATION.pepDetails)}
          handleContactSupport={handleContactSupport}
        />
      ),
      onCancel: hideModal,
    })

  return (
    <StepScreen title={t('title')} description={t('description')} submitLabel={t('submit')} onSubmit={() => submit()}>
      <Touchable onPress={explain} hitSlop={12} style={styles.question}>
        <Icon name={IconName.Info} color="interactive" size={20} />
        <Text.Interactive color="interactive">{t('what')}</Text.Interactive>
      </Touchable>
      <Components.RadioGroup control={control} name="isPep" label={t('is-pep')} options={answers} />
      <Components.RadioGroup control={control} name="hasPepRelative" label={t('has-pep-relative')} options={answers} />
    </StepScreen>
  )
}

interface PepInfoModalProps {
  onCloseModal: () => void
  handlePepDetails: () => void
  handleContactSupport: () => void
}

function PepInfoModal({ onCloseModal, handlePepDetails, handleContactSupport }: PepInfoModalProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.pep.modal' })
  const marks = {
    0: <Text.Title variant="body" intensity="strong" />,
    1: <Text.Interactive variant="large" color="interactive" onPress={handlePepDetails} />,
  }
  return (
    <>
      <Modal.Header>
        <Text.Title variant="section">{t('title')}</Text.Title>
      </Modal.Header>
      <Modal.Content>
        <Text.Body variant="large">
          <TagReplacer text={t('description')} tags={marks} />
        </Text.Body>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth onPress={handleContactSupport}>
          {t('support')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={onCloseModal}>
          {t('cta')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  question: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: theme.Spacing4 },
}))
