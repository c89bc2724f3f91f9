import type { DepositAccountTransferType } from '@kuvo/shared-bff-util-documents'
import { inHand } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { FormProvider, useForm, useFormContext } from 'react-hook-form'
import type { DepositsFavorite } from '../favorites/favorites'
import { type CashOutForm, emptyForm } from './cashOutForm'
import { useCashOutEvents } from './useCashOutEvents'

/** What whoever opens the flow brings along: `navigate(CASH_OUT, { originAccountId })`. */
export interface CashOutEntrance {
  /** The pocket that pays, in place of the account. */
  originAccountId?: string
  /** A seller's payment that waits, with `method: 'PSE'` and the screen that shows it. */
  transactionId?: string
  method?: DepositAccountTransferType
}

/** By which the server knows what was sent. */
interface Sent {
  /** Missing while the answer is. */
  transactionId?: string
  idempotencyKey?: string
}

type BreBSource = (typeof CashOutBreBSource)[keyof typeof CashOutBreBSource]

/** How somebody named whom they send money to. */
export const CashOutBreBSource = { QR_CODE: 'qr_code', KEY_RESOLUTION: 'key_resolution' } as const

function useCashOut({ transactionId }: CashOutEntrance) {
  const { account } = useDepositsAccount()
  const [favorite, setFavorite] = useState<DepositsFavorite>()
  const [sent, setSent] = useState<Sent>({ transactionId })
  const [breBSource, setBreBSource] = useState<BreBSource>()
  const [isCancelledTransaction, setCancelledTransaction] = useState(false)
  return {
    account,
    events: useCashOutEvents(),
    favorite,
    setFavorite,
    ...sent,
    /** Each transfer has its own: what is asked for from now on is the one that was really sent. */
    setSent,
    breBSource,
    setBreBSource,
    isCancelledTransaction,
    setCancelledTransaction,
  }
}

const CashOutContext = createContext<ReturnType<typeof useCashOut> | undefined>(undefined)

export function useCashOutContext() {
  const context = use(CashOutContext)
  if (!context) throw new Error('useCashOutContext must be used within a CashOutProvider')
  return context
}

export const useCashOutForm = () => useFormContext<CashOutForm>()

/** One transfer, from the way it goes to its result. It begins anew with each visit, and with another entrance. */
export function CashOutProvider({ children }: { children: ReactNode }) {
  const { params, path } = useKuvoRoute<CashOutEntrance | undefined>()
  // Anybody may write a link: it names a screen, and nothing that pays.
  const { originAccountId, transactionId, method } = (!path && params) || {}
  return (
    <Flow
      key={transactionId ?? originAccountId ?? ''}
      originAccountId={originAccountId}
      transactionId={transactionId}
      method={method}
    >
      {children}
    </Flow>
  )
}

function Flow({ children, ...entrance }: CashOutEntrance & { children: ReactNode }) {
  const { originAccountId, method } = entrance
  const context = useCashOut(entrance)
  const id = originAccountId || context.account.accountId
  const form = useForm<CashOutForm>({ defaultValues: { ...emptyForm, method, originAccount: { id } } })
  useEffect(() => () => inHand.clear(), [])
  return (
    <CashOutContext value={context}>
      <FormProvider {...form}>{children}</FormProvider>
    </CashOutContext>
  )
}
