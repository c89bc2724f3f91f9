import {
  type AdvanceConfig,
  AdvanceQuestionnaire,
  type AmountLimits,
  advanceConfig,
  DEFAULT_MAX_AMOUNT,
  LoanDetail,
  resolveAmountLimits,
  useSubmitAmount,
} from '@kuvo/shared-feature-cash-advance'
import {
  type CashAdvanceBankOption,
  calculateInstallments,
  type InstallmentRow,
  isTrial,
  OrchestratorStepName,
  type StepProps,
  useOrchestratorSheet,
} from '@kuvo/shared-feature-orchestrator-flow'
import { Banner, Button } from '@kuvo/ui-kit'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AmountInput } from './AmountInput'
import { amountAt } from './slider/amounts'

interface Fields extends AdvanceConfig {
  cashAdvanceLimits: AmountLimits
  showBrebMethod: boolean
  /** What they have chosen before, if they are back to change it. */
  selectedAmount?: number
}

const DEFAULT_MAX_TENURE = 3

/** How much, in how many instalments, and to which bank, all on one page. */
export function CashAdvanceAmountLoanSelectionStage({ payload, processId }: StepProps<Fields>) {
  const { t } = useTranslation('feature-module-cash-advance-amount-loan-selection', {
    keyPrefix: 'cash-advance-amount-loan-selection',
  })
  const { showTrialStep } = useOrchestratorSheet()
  const { submitAmount, isLoading, failure } = useSubmitAmount(processId)
  const isOnPhone = isTrial(processId)
  const config = isOnPhone ? advanceConfig() : null
  const limits = resolveAmountLimits({ isPilotEnabled: !isOnPhone, payload, toggleConfig: config })
  // A slider ends somewhere, also where nothing limits the amount.
  const maxAmount = limits.maxAmount || DEFAULT_MAX_AMOUNT
  const range = { minAmount: Math.min(limits.minAmount ?? 0, maxAmount), maxAmount }
  const [chosenAmount, setAmount] = useState(() => payload.selectedAmount || amountAt(0.5, range))
  const [plan, setPlan] = useState<InstallmentRow>()
  // The limits may have changed since.
  const amount = Math.min(Math.max(chosenAmount, range.minAmount), range.maxAmount)

  const { apr = config?.apr ?? (isOnPhone ? 0 : undefined), fga = config?.fga ?? 0 } = payload
  const maxTenure = payload.maxTenure ?? config?.maxTenure ?? DEFAULT_MAX_TENURE
  // Without a rate nobody can say yet what a loan costs: the server does, in the next step.
  const loanOptions = apr === undefined ? [] : calculateInstallments(amount, apr, fga, maxTenure)

  function confirm(payoutOption: CashAdvanceBankOption) {
    if (isOnPhone) showTrialStep(OrchestratorStepName.CASH_ADVANCE_FD_FEEDBACK, { ...payload, bank: payoutOption })
    else submitAmount({ amount, term: plan?.tenure, payoutOption })
  }

  return (
    <>
      {plan ? (
        <LoanDetail
          amount={amount}
          selectedProposal={{ ...plan, apr: apr ?? 0, fga, firstPaymentDate: '' }}
          showBrebMethod={payload.showBrebMethod !== false}
          onChangeProposal={() => setPlan(undefined)}
          onConfirm={confirm}
          isLoading={isLoading}
          failure={failure}
        />
      ) : (
        <AmountInput
          amount={amount}
          {...range}
          loanOptions={loanOptions}
          onAmountChange={setAmount}
          onOptionSelected={setPlan}
          footer={
            apr === undefined && (
              <>
                {failure && <Banner role="alert" type="danger" avatarIcon="warning" description={failure} />}
                <Button.Primary isFullWidth isLoading={isLoading} onPress={() => submitAmount({ amount })}>
                  {t('see-plans')}
                </Button.Primary>
              </>
            )
          }
        />
      )}
      <AdvanceQuestionnaire />
    </>
  )
}
