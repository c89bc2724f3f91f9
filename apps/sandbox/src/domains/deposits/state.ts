import { randomInt, randomUUID } from 'node:crypto'
import { inDays, inMinutes } from '../../core/dates.ts'
import type { Context, Person } from '../../core/domain.ts'
import { notFound } from '../../core/errors.ts'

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

export type CardPurchase = {
  confirmationId: string
  seller: string
  amount: number
  createdAt: Date
  expirationDate: Date
  otp: string
  cardLastFour: string
}

export type DepositsState = {
  stage: 'NOT_STARTED' | 'IN_PROGRESS' | 'VALIDATING' | 'VALIDATED' | 'CARD_PENDING' | 'ERROR' | 'ACTIVE'
  process: { id: string; status: string } | null
  account: { accountId: string; accountNumber: string; status: string; balance: number; openedAt: Date } | null
  psePayments: PsePayment[]
  cardPurchases: CardPurchase[]
  recurringBusinesses: { code: string; name: string; url: string }[]
}

const balances: Record<string, number> = { sofia: 3_418_250.75, carlos: 1_286_400, ana: 84_900, gloria: 612_000 }

/** Who has an account, and how far the others got with opening one. */
export function depositsState({ like, phone }: Person): DepositsState {
  const state: DepositsState = {
    stage: 'NOT_STARTED',
    process: null,
    account: null,
    psePayments: [],
    cardPurchases: [],
    recurringBusinesses: [],
  }
  if (like === 'tomas') {
    return { ...state, stage: 'IN_PROGRESS', process: { id: randomUUID(), status: 'IN_PROGRESS' } }
  }
  const balance = balances[like]
  if (balance === undefined) return state
  return {
    ...state,
    stage: 'ACTIVE',
    process: { id: randomUUID(), status: 'COMPLETED' },
    account: {
      accountId: randomUUID(),
      accountNumber: `4${phone}`,
      status: like === 'gloria' ? 'FROZEN' : 'ACTIVE',
      balance,
      openedAt: inDays(-400),
    },
    ...(like === 'sofia' && waitingForSofia()),
  }
}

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

/** The person's account, provided that the request names this one. */
export function ownAccount(accountId: string, { person, stateOf }: Pick<Context, 'person' | 'stateOf'>) {
  const { account } = stateOf(depositsState, person)
  if (account?.accountId !== accountId) throw notFound('There is no such account')
  return account
}
