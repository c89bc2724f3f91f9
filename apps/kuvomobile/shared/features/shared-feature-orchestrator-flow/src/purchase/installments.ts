// Rates are fractions: 0.25 is 25 % a year.

export interface InstallmentRow {
  tenure: number
  monthlyAmount: number
  totalCost: number
  interestAndGuarantee: number
}

export const calculateMonthlyRate = (annualRate: number) => (1 + annualRate) ** (1 / 12) - 1

/** One of `tenure` equal instalments, in whole pesos, with its part of the guarantee. */
export function calculateInstallment(amount: number, monthlyRate: number, guaranteeRate: number, tenure: number) {
  const financed = monthlyRate > 0 ? (amount * monthlyRate) / (1 - (1 + monthlyRate) ** -tenure) : amount / tenure
  return Math.round(financed + (amount * guaranteeRate) / tenure)
}

/** From one instalment up to the most there may be. */
export function calculateInstallments(
  amount: number,
  annualRate: number,
  guaranteeRate: number,
  maxTenure: number,
): InstallmentRow[] {
  const monthlyRate = calculateMonthlyRate(annualRate)
  return Array.from({ length: Math.max(0, Math.floor(maxTenure)) }, (_, index) => {
    const tenure = index + 1
    const monthlyAmount = calculateInstallment(amount, monthlyRate, guaranteeRate, tenure)
    const totalCost = monthlyAmount * tenure
    return { tenure, monthlyAmount, totalCost, interestAndGuarantee: totalCost - amount }
  })
}
