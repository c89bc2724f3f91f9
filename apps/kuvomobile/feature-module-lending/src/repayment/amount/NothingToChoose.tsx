/*
 * Fills the amount step with an empty state when there is no amount to pick, and words it by what
 * is still owed.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { EmptyState } from '@kuvo/ui-components'
import { SceneWindow } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { useAppSelector } from '../../state/store'
import { MINIMUM_AMOUNT_COP } from '../constants'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardContent } from '../wizard/StepWizard'

/** For a debt that is paid, or too small to be paid alone. */
export function NothingToChoose() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repayment.amount-selection' })
  const { fullPayment } = useAppSelector(({ lending }) => lending.financialStatus)
  // Any debt above zero reads as too little, since the minimum isn't compared here: the caller
  // decides when this is shown. A fullPayment of 900 gives the key 'too-little.title', and 0 gives
  // 'nothing-owed.title'.
  const reason = fullPayment > 0 ? 'too-little' : 'nothing-owed'
  const amounts = { debt: formatCurrency(fullPayment), amount: formatCurrency(MINIMUM_AMOUNT_COP) }
  return (
    <RepaymentStepWizard>
      <RepaymentStepWizardContent>
        <EmptyState
          Scene={SceneWindow}
          title={t(`${reason}.title`, amounts)}
          description={t(`${reason}.message`, amounts)}
        />
      </RepaymentStepWizardContent>
    </RepaymentStepWizard>
  )
}
