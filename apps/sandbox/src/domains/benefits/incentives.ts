import { inDays } from '../../core/dates.ts'
import type { Person } from '../../core/domain.ts'

const lendingIncentive = {
  interestRate: 0,
  minInstallment: 1,
  maxInstallment: 3,
  minAmount: 50_000,
  maxAmount: 1_500_000,
  channels: ['MARKETPLACE', 'E_COMMERCE'],
  termsAndConditionsUrl: 'https://kuvo.example/terminos/cuotas-sin-intereses',
  xSellAmount: null,
  isElevate: false,
}

const instalmentsOf: Record<Person['incentives'][number], { maxInstallment: number; maxAmount?: number }> = {
  CUPO: { maxInstallment: 3 },
  INTRO: { maxInstallment: 3 },
  ZUVERI: { maxInstallment: 12, maxAmount: 8_000_000 },
  ELEVATE: { maxInstallment: 6 },
  ELEVATE_ZUVERI: { maxInstallment: 12, maxAmount: 8_000_000 },
}

/** What somebody may buy without interest for that amount, or for any. */
export const incentivesFor = ({ incentives }: Person, amount?: number | null) =>
  incentives
    .map((type) => ({
      ...lendingIncentive,
      ...instalmentsOf[type],
      type,
      isElevate: type.startsWith('ELEVATE'),
      expiresAt: inDays(25),
    }))
    .filter(({ minAmount, maxAmount }) => !amount || (amount >= minAmount && amount <= maxAmount))
