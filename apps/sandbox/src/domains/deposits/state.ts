import { randomInt, randomUUID } from 'node:crypto'
import { inMinutes } from '../../core/dates.ts'
import type { Person } from '../../core/domain.ts'

export type PsePayment = {
  transactionId: string
  seller: string
  sellerUrl: string
  amount: number
  createdAt: Date
  expirationDate: Date
  /** The seller's page asks for it once the person has authorized the payment. */
  otp?: string
  isRecurrent: boolean
  status: 'PENDING' | 'SUCCEED' | 'REJECTED'
}

type CardPurchase = {
  confirmationId: string
  seller: string
  amount: number
  createdAt: Date
  expirationDate: Date
  otp: string
  cardLastFour: string
}

export type DepositsState = {
  psePayments: PsePayment[]
  cardPurchases: CardPurchase[]
  recurringBusinesses: { code: string; name: string; url: string }[]
}

/** What waits for a person beside their account. */
export const depositsState = ({ like }: Person): DepositsState =>
  like === 'sofia' ? waitingForSofia() : { psePayments: [], cardPurchases: [], recurringBusinesses: [] }

function waitingForSofia() {
  const sellerUrl = 'https://andes-digital.example'
  const payment = { sellerUrl, createdAt: inMinutes(-2), expirationDate: inMinutes(20), status: 'PENDING' as const }
  return {
    psePayments: [
      { ...payment, transactionId: randomUUID(), seller: 'Andes Digital', amount: 199_900, isRecurrent: false },
      {
        ...payment,
        transactionId: randomUUID(),
        seller: 'Energía del Valle',
        sellerUrl: 'https://energia-del-valle.example',
        amount: 86_350,
        isRecurrent: true,
        otp: code(),
      },
    ],
    cardPurchases: [
      {
        confirmationId: randomUUID(),
        seller: 'Pisada Fina',
        amount: 255_900,
        cardLastFour: '4821',
        createdAt: inMinutes(-1),
        expirationDate: inMinutes(10),
        otp: code(),
      },
    ],
    recurringBusinesses: [
      { code: 'energia-del-valle', name: 'Energía del Valle', url: 'https://energia-del-valle.example' },
      { code: 'agua-clara', name: 'Agua Clara', url: 'https://agua-clara.example' },
    ],
  }
}

const code = () => String(randomInt(100_000, 1_000_000))
