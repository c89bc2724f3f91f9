import { IdentificationPseType, PseDepositReturnCode, TransactionNodeStatus } from '@kuvo/shared-bff-util-documents'
import { ID_REGEX } from '@kuvo/util-text-validations'

/** The ways in which money comes into the account. */
export const CashInMethod = { BRE_B: 'bre-b', PSE: 'pse', CASH: 'cash' } as const
export type CashInMethod = (typeof CashInMethod)[keyof typeof CashInMethod]

/** Whether a way may say that it is down, or nearly so. */
export const TOAST_VISIBILITY: Record<CashInMethod, boolean> = {
  [CashInMethod.PSE]: true,
  [CashInMethod.BRE_B]: true,
  [CashInMethod.CASH]: true,
}

/** In pesos. */
export const MOST_BY_PSE = 85_000_000
export const MOST_BY_BRE_B = 11_552_000

const { ColombiaCc, ForeignerCc, IdentityCard, Passport, ForeignIdentificationDocument, BirthCertificate, Nit } =
  IdentificationPseType

export const documentPersonTypeData = [
  { label: 'C.C.', value: ColombiaCc },
  { label: 'C.E.', value: ForeignerCc },
  { label: 'T.I.', value: IdentityCard },
  { label: 'P.A.', value: Passport },
  { label: 'N.U.', value: ForeignIdentificationDocument },
  { label: 'R.C.', value: BirthCertificate },
]
export const documentCompanyTypeData = [{ label: 'NIT', value: Nit }]

export const idRegex: Record<IdentificationPseType, RegExp> = {
  [ColombiaCc]: ID_REGEX.ColombiaCc,
  [ForeignerCc]: ID_REGEX.ForeignerCc,
  [IdentityCard]: ID_REGEX.IdentityCard,
  [Passport]: ID_REGEX.Passport,
  [Nit]: ID_REGEX.Nit,
  [BirthCertificate]: ID_REGEX.BirthCertificate,
  [IdentificationPseType.ForeignerCard]: ID_REGEX.ForeignIdentificationDocument,
  [ForeignIdentificationDocument]: ID_REGEX.ForeignIdentificationDocument,
}

/** What PSE may answer in place of a bank's page, and how the result calls it. */
export const PSE_RETURN_CODE_TO_TRANSACTION_NODE_STATUS_MAP: Partial<Record<string, TransactionNodeStatus>> = {
  [PseDepositReturnCode.FailExceedlimit]: TransactionNodeStatus.RejectedByPseDepositInAmountLimitExceeded,
}

export const SESSION_MONITOR_MODULE_NAME = 'kuvomobile-feature-module-cash-in'
export const SessionMonitorEvent = {
  CASH_IN_CONFIRMATION: 'cash-in-confirmation',
  CASH_IN_SHARE_QR: 'cash-in-share-qr',
} as const
