import { FeatureModuleLendingRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ResultMessage } from '../feedback/ResultMessage'
import { useRepayment } from '../flow/RepaymentContext'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'

export function RepaymentCorresponsalPINErrorScreen() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.corresponsal-PIN-error' })
  const { bnplTransaction: purchase } = useRepayment()
  const navigation = useKuvoNavigation()

  function beginAnew() {
    if (purchase) navigation.navigate(Routes.DIRECTED_PAYMENT_AMOUNT_INPUT, { transactionId: purchase.id })
    else navigation.navigate(Routes.REPAY_AMOUNT_SELECTION)
  }

  return (
    <RepaymentStepWizard>
      <ResultMessage
        color="warning"
        icon="warning"
        title={t('title')}
        message={t('message')}
        actions={<RepaymentStepWizardButton onPress={beginAnew}>{t('cta')}</RepaymentStepWizardButton>}
      />
    </RepaymentStepWizard>
  )
}
