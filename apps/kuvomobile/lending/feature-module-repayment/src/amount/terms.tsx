import { ampli } from '@kuvo/data-access-analytics'
import { Modal, ModalContext, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Installation } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import { use } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { RepaymentStepWizardButton, RepaymentStepWizardLink } from '../wizard/StepWizard'

interface CaptionProps {
  name: 'overdue' | 'up-to-date'
  onPress: TypographyProps['onPress']
}

function Caption({ name, onPress }: CaptionProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.terms-and-conditions-labels' })
  return (
    <Typography variant="CaptionSmDefault" color="ColorTextBaseDefault" style={useStyles().caption}>
      <Trans t={t} i18nKey={name} components={[<RepaymentStepWizardLink key="link" onPress={onPress} />]} />
    </Typography>
  )
}

export function RepaymentTermsAndConditionsOverdue() {
  const { showModal } = use(ModalContext)
  function open() {
    ampli.selectRatesAndFees()
    showModal({ content: <OverdueTermsAndConditionsModal /> })
  }
  return <Caption name="overdue" onPress={open} />
}

export function RepaymentTermsAndConditionsUpToDate() {
  function open() {
    ampli.selectTermsAndConditions()
    void openURLExternally(Installation.REPAYMENT_TERMS_URL)
  }
  return <Caption name="up-to-date" onPress={open} />
}

export function OverdueTermsAndConditionsModal() {
  const { t } = useTranslation('feature-module-lending', {
    keyPrefix: 'repayment.amount-selection.modals.overdue-terms-and-conditions',
  })
  const { hideModal } = use(ModalContext)
  const styles = useStyles()
  return (
    <>
      <Modal.Content contentContainerStyle={styles.body}>
        <Avatar.Icon icon={<Icon name="info" color="kuvo" intensity="700" />} color="primary" size="md" />
        <Typography variant="HeadlineMdDefault" color="ColorTextBaseStrong">
          {t('title')}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('message')}
        </Typography>
        <RepaymentStepWizardLink onPress={() => openURLExternally(Installation.RATES_AND_FEES_URL)}>
          {t('link')}
        </RepaymentStepWizardLink>
      </Modal.Content>
      <Modal.Footer>
        <RepaymentStepWizardButton onPress={hideModal}>{t('cta-label')}</RepaymentStepWizardButton>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  caption: { marginBottom: theme.Spacing8 },
  body: { flexGrow: 1, justifyContent: 'center' },
}))
