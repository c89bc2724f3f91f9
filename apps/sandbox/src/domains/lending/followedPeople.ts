import type { Persona } from '../../core/person.ts'
import type { Given } from './loan.ts'
import { identity } from './people.ts'

/** For whoever follows their purchases. */
export const followedPeople: Record<string, Persona> = {
  teresa: { ...identity(43, 'Teresa', 'Quintana'), about: 'Tiene una compra en cada estado, también una por fraude' },
  hector: { ...identity(44, 'Héctor', 'Zuluaga'), about: 'Tiene 66 movimientos: compras y pagos de varios años' },
  pilar: { ...identity(45, 'Pilar', 'Noreña'), about: 'De una compra solo debe $ 900, de otra también unos centavos' },
}

export const followedLoans: Record<string, Given[]> = {
  teresa: [
    {
      store: 'casa-lluvia',
      amount: 1_987_000,
      term: 12,
      monthsAgo: 3,
      days: 10,
      paidInstalments: 3,
      guaranteeFeeRate: 5,
    },
    { store: 'andes-digital', amount: 640_000, term: 4, monthsAgo: 2, days: 9, paidInstalments: 1 },
    { store: 'pisada-fina', amount: 210_000, term: 2, monthsAgo: 6, paidInstalments: 2 },
    { store: 'hilo-y-mar', amount: 130_000, term: 3, monthsAgo: 2, days: 3, paidInstalments: 0, isCancelled: true },
    {
      store: 'rueda-libre',
      amount: 1_450_000,
      term: 12,
      monthsAgo: 4,
      paidInstalments: 0,
      isCancelled: true,
      isFraud: true,
    },
  ],
  hector: [
    { store: 'andes-digital', amount: 2_400_000, term: 24, monthsAgo: 60, paidInstalments: 24 },
    { store: 'rueda-libre', amount: 1_200_000, term: 12, monthsAgo: 34, paidInstalments: 12 },
    { store: 'casa-lluvia', amount: 1_500_000, term: 15, monthsAgo: 20, paidInstalments: 15 },
    { store: 'pisada-fina', amount: 360_000, term: 6, monthsAgo: 9, paidInstalments: 6 },
    { store: 'hilo-y-mar', amount: 720_000, term: 12, monthsAgo: 4, days: 12, paidInstalments: 4 },
  ],
  pilar: [
    {
      store: 'fogon-amigo',
      amount: 90_000,
      term: 1,
      monthsAgo: 0,
      days: 10,
      monthlyRate: 0,
      paidInstalments: 0,
      paidOfNext: { principal: 89_100, interest: 0, lateFees: 0 },
    },
    { store: 'casa-lluvia', amount: 420_000.5, term: 3, monthsAgo: 1, days: 10, paidInstalments: 1 },
  ],
}
