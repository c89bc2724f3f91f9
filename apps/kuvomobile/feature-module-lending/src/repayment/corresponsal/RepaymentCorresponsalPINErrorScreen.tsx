/*
 * Tells the person that no PIN could be had for paying at a shop, and leads them back to choosing
 * an amount.
 */
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ResultMessage } from '../feedback/ResultMessage'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'

/**
 * The waiting screen puts this one in its own place after an ERROR status and also after too many
 * requests, so the texts have to suit both cases.
 */
export function RepaymentCorresponsalPINErrorScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.corresponsal-PIN-error' })
  const navigation = useKuvoNavigation()
  return (
    <RepaymentStepWizard>
      <ResultMessage
        color="warning"
        icon="warning"
        title={t('title')}
        message={t('message')}
        actions={
          <RepaymentStepWizardButton
            onPress={() => navigation.navigate(FeatureModuleLendingRoutes.REPAY_AMOUNT_SELECTION)}
          >
            {t('cta')}
          </RepaymentStepWizardButton>
        }
      />
    </RepaymentStepWizard>
  )
}
