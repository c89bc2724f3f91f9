// The server's records are held as they come; their fields are typed where lending reads them.
type Unset = unknown

const none: Unset = undefined

export const lending = {
  kuvoCupo: {
    isPurchaseAffordable: none,
    remainingBalance: none,
    state: { value: none, reason: none },
    usedKuvoCupo: none,
    totalKuvoCupo: none,
  },
  communications: { cupoCommunication: { communicationId: '', actionType: '' } },
  loans: [] as unknown[],
  eligibilityConfig: { zuveriPreapproval: { amount: 0, expirationDate: '', segment: '' } },
  preapproval: { amount: none, expirationDate: none, used: none, isCreditLine: none, productV2: none },
  nequiSubscription: { reference: '' },
  financialStatus: {
    clientSegment: none,
    fullPayment: 0,
    minPayment: 0,
    payDay: none,
    nextCalculationDate: none,
    paymentStatus: none,
    pastPayDay: none,
    automaticPayment: { isConnected: false, debitDay: none, currentTransactionStatus: none },
    delinquencyBalance: 0,
    isInFinalInstallment: none,
  },
  payments: none,
  entryPoints: { nequi: none, repayment: none },
  premiumSegments: { name: none, treatment: none },
  challenges: [] as unknown[],
  benefits: { data: [] as unknown[], hasErrors: false },
  isMultiProductCandidate: false,
  pricingSegment: none,
  customZuveriTreatment: none,
  cashAdvanceEligibility: none,
}
