import { formatCurrency } from '@kuvo/currency-util-format'
import type { AdvanceConfig } from '@kuvo/shared-feature-cash-advance'
import { OrchestratorStepStatus, type StepPayload } from '@kuvo/shared-feature-orchestrator-flow'
import { getFormattedDate } from '@kuvo/util-dates'

export interface AcceptanceFields {
  requestedAmount: number
  loan: { term?: number; installmentAmount?: number; firstInstallmentDate?: string }
  depositAccount: { accountBank?: string; accountNumber?: string }
}

/** Texts are ready to be read, and empty where there is nothing to say. */
export interface AcceptanceLoanDetails {
  status: OrchestratorStepStatus
  advanceAmount: string
  installmentsCount: number
  installmentAmount: string
  firstPaymentDate: string
  bankName: string
  accountNumber: string
}

const statuses: ReadonlySet<string | undefined> = new Set(Object.values(OrchestratorStepStatus))
const isStatus = (status?: string): status is OrchestratorStepStatus => statuses.has(status)
const inPesos = (amount?: number) => (amount === undefined ? '' : formatCurrency(amount))

export function formatPayloadLoanDetails(payload: StepPayload<AcceptanceFields>): AcceptanceLoanDetails {
  const status = payload.flowStepMetadata?.status
  const { requestedAmount, loan, depositAccount } = payload
  return {
    status: isStatus(status) ? status : OrchestratorStepStatus.PROCESSING,
    advanceAmount: inPesos(requestedAmount),
    installmentsCount: loan?.term ?? 0,
    installmentAmount: inPesos(loan?.installmentAmount),
    firstPaymentDate: getFormattedDate(loan?.firstInstallmentDate, 'LARGE_DATE_WITH_YEAR'),
    bankName: depositAccount?.accountBank ?? '',
    accountNumber: depositAccount?.accountNumber ?? '',
  }
}

const DEFAULT_AMOUNT = 1_000_000
const DEFAULT_TENURE = 3

/** The figures of a trial. */
export function formatToggleConfigLoanDetails(config?: AdvanceConfig | null): AcceptanceLoanDetails {
  const amount = config?.maxAmount ?? DEFAULT_AMOUNT
  const installmentsCount = config?.maxTenure ?? DEFAULT_TENURE
  return {
    status: OrchestratorStepStatus.APPROVED,
    advanceAmount: formatCurrency(amount),
    installmentsCount,
    installmentAmount: installmentsCount > 0 ? formatCurrency(Math.round(amount / installmentsCount)) : '',
    firstPaymentDate: '',
    bankName: '',
    accountNumber: '',
  }
}
