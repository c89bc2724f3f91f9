import { inDays } from '../../core/dates.ts'
import type { Domain, Person } from '../../core/domain.ts'

const terms = 'https://kuvo.example/terminos'

const lendingIncentive = {
  interestRate: 0,
  minInstallment: 1,
  maxInstallment: 3,
  minAmount: 50_000,
  maxAmount: 1_500_000,
  channels: ['MARKETPLACE', 'E_COMMERCE'],
  termsAndConditionsUrl: `${terms}/cuotas-sin-intereses`,
  xSellAmount: null,
  isElevate: false,
}

const incentivesByPerson: Record<string, { type: string; isElevate?: boolean; maxInstallment?: number }[]> = {
  carlos: [{ type: 'ELEVATE', isElevate: true, maxInstallment: 6 }],
  // Somebody who owes an instalment buys at the usual rate.
  ana: [],
}

const discount = {
  id: 'bienvenida',
  description: 'Compra hoy y paga en 3 cuotas sin intereses',
  tag: 'SIN_INTERESES',
  type: 'PERCENTAGE_DISCOUNT',
  initiative: 'MARKETPLACE_INCENTIVES',
  termsAndConditionsUrl: `${terms}/beneficios`,
  maxBenefitAmount: 150_000,
  interestRate: 0,
  minInstallments: 1,
  maxInstallments: 3,
  benefitConditions: {
    financialProduct: { name: 'CUPO', minAmount: 50_000, maxAmount: 1_500_000 },
    supportedChannels: ['MARKETPLACE'],
    tiers: ['MARKETPLACE_INCENTIVES'],
  },
}

const zelvo = {
  dynamicDiscount: { value: null, calculationPercentage: 30 },
  winningTransactionInterval: 25,
  benefitExpirationWindow: 30,
  statistics: { dynamicDiscountGrantedCount: 18_452 },
  termsAndConditionsUrl: `${terms}/zelvo`,
}

/** Carlos is waiting for his luck, Lucía has won a discount. */
const zelvoByPerson: Record<string, () => object> = {
  carlos: () => ({ ...zelvo, benefitStatus: 'ELIGIBLE' }),
  lucia: () => ({
    ...zelvo,
    benefitStatus: 'GRANTED',
    dynamicDiscount: { value: 64_000, calculationPercentage: 30 },
    benefitExpiresAt: inDays(12).toISOString(),
  }),
}

export default {
  resolvers: {
    Query: {
      getClientBenefits: (_, __, { person }) => ({
        hasErrors: false,
        data:
          person.like === 'carlos'
            ? [{ id: 'bienvenida-1', benefit: discount, status: 'GRANTED', expiresAt: inDays(4).toISOString() }]
            : [],
      }),
      getZelvo: (_, __, { person }) => zelvoByPerson[person.like]?.() ?? null,
    },
    Client: {
      lendingIncentives: ({ like }: Person, { lendingIncentivesInput }) => {
        const amount = lendingIncentivesInput?.totalAmount
        return (incentivesByPerson[like] ?? [{ type: 'CUPO' }])
          .map((incentive) => ({ ...lendingIncentive, expiresAt: inDays(25).toISOString(), ...incentive }))
          .filter(({ minAmount, maxAmount }) => !amount || (amount >= minAmount && amount <= maxAmount))
      },
    },
  },
} satisfies Domain
