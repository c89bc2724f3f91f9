import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { LendingPictures } from '../pictures'
import {
  RepaymentStepWizardPickerItemDisclosedContent,
  RepaymentStepWizardPickerItemHeader,
  RepaymentStepWizardPickerItemImage,
  RepaymentStepWizardPickerItemLabel,
  RepaymentStepWizardPickerItemParagraph,
} from '../wizard/StepWizard'

interface OptionProps {
  logo: number
  label: string
  children: ReactNode
}

function Option({ logo, label, children }: OptionProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <RepaymentStepWizardPickerItemImage source={logo} />
      <View style={styles.content}>
        <RepaymentStepWizardPickerItemHeader>
          <RepaymentStepWizardPickerItemLabel>{label}</RepaymentStepWizardPickerItemLabel>
        </RepaymentStepWizardPickerItemHeader>
        <RepaymentStepWizardPickerItemDisclosedContent>
          <RepaymentStepWizardPickerItemParagraph>{children}</RepaymentStepWizardPickerItemParagraph>
        </RepaymentStepWizardPickerItemDisclosedContent>
      </View>
    </View>
  )
}

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'repayment.method-selection.options' }).t

export function RepaymentMethodOptionCorresponsal() {
  const t = useTexts()
  return (
    <Option logo={LendingPictures.CorresponsalMiniLogoImage} label={t('corresponsal.label')}>
      {t('corresponsal.message')}
    </Option>
  )
}

export function RepaymentMethodOptionPSE() {
  const t = useTexts()
  return (
    <Option logo={LendingPictures.PSEMiniLogoImage} label={t('pse.label')}>
      <Trans
        t={t}
        i18nKey="pse.message"
        components={[
          <RepaymentStepWizardPickerItemParagraph key="strong" strong>
            {null}
          </RepaymentStepWizardPickerItemParagraph>,
        ]}
      />
    </Option>
  )
}

export function RepaymentMethodOptionNequi() {
  const t = useTexts()
  return (
    <Option logo={LendingPictures.NequiMiniLogoImage} label={t('nequi.label')}>
      {t('nequi.message')}
    </Option>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  content: { flex: 1 },
}))
