import { KuvoLoader } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { RepaymentStepWizard } from '../wizard/StepPage'

export function RepaymentTransactionLoader() {
  const { t } = useTranslation('feature-module-lending')
  return (
    <RepaymentStepWizard>
      <KuvoLoader message={t('repayment.transaction-creation.message')} />
    </RepaymentStepWizard>
  )
}
