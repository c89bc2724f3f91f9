import { EmptyState } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardContent } from '../wizard/StepWizard'

/** For whoever owes nothing, also before their first purchase. */
export function NothingToChoose() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.amount-selection.nothing-owed' })
  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <EmptyState Scene={SceneWindow} title={t('title')} description={t('message')} />
      </RepaymentStepWizardContent>
    </RepaymentStepWizard>
  )
}
