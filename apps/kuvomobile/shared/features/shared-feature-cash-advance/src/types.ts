/** One way to pay an advance back, ready to be read. */
export interface CashAdvanceLoanProposal {
  /** Months, one instalment each. */
  tenure: number
  monthlyAmount: number
  totalCost: number
  interestAndGuarantee: number
  /** Rates are fractions: 0.25 is 25 % a year. */
  apr: number
  fga: number
  /** Empty while nobody has promised a day. */
  firstPaymentDate: string
}
