import { useTrackRerenders } from '@kuvo/data-access-performance'
import { createContext, type ReactNode, use, useState } from 'react'
import type { PaymentMethods, PaymentType } from '../constants'

/** The purchase that a payment is meant for, and what its banner shows. */
export interface BnplTransaction {
  /** Of its loan. */
  id: string
  storeName?: string | null
  storeLogoUrl?: string | null
}

interface RepaymentContextValue {
  /** In pesos. */
  amount: number
  setAmount: (amount: number) => void
  amountType?: PaymentType
  setAmountType: (type?: PaymentType) => void
  /** All that was owed when the amount was chosen: less of it tells that somebody has paid since. */
  owedAtChoice: number
  setOwedAtChoice: (owed: number) => void
  /** The bank was collecting already when the amount was chosen: its person has read so. */
  isDebitKnown: boolean
  setIsDebitKnown: (isKnown: boolean) => void
  paymentMethod?: PaymentMethods
  setPaymentMethod: (method?: PaymentMethods) => void
  bnplTransaction?: BnplTransaction
  setBnplTransaction: (transaction?: BnplTransaction) => void
  /** Since when the payment is under way beside which this one is wanted all the same. */
  knownPayment?: number
  setKnownPayment: (since?: number) => void
  /** Forgets every choice but the amount. */
  resetContext: () => void
}

const doNothing = () => {}

export const RepaymentContext = createContext<RepaymentContextValue>({
  amount: 0,
  setAmount: doNothing,
  setAmountType: doNothing,
  owedAtChoice: 0,
  setOwedAtChoice: doNothing,
  isDebitKnown: false,
  setIsDebitKnown: doNothing,
  setPaymentMethod: doNothing,
  setBnplTransaction: doNothing,
  setKnownPayment: doNothing,
  resetContext: doNothing,
})

export const useRepayment = () => use(RepaymentContext)

/** What somebody has chosen on the way to a payment, for all its screens. */
export function RepaymentProvider({ children }: { children: ReactNode }) {
  useTrackRerenders({ componentName: 'RepaymentProvider', componentType: 'Component', screenName: 'Repayment' })
  const [amount, setAmount] = useState(0)
  const [amountType, setAmountType] = useState<PaymentType>()
  const [owedAtChoice, setOwedAtChoice] = useState(0)
  const [isDebitKnown, setIsDebitKnown] = useState(false)
  const [paymentMethod, setPaymentMethod] = useState<PaymentMethods>()
  const [bnplTransaction, setBnplTransaction] = useState<BnplTransaction>()
  const [knownPayment, setKnownPayment] = useState<number>()

  function resetContext() {
    setAmountType(undefined)
    setPaymentMethod(undefined)
    setBnplTransaction(undefined)
    setKnownPayment(undefined)
  }

  return (
    <RepaymentContext
      value={{
        amount,
        setAmount,
        amountType,
        setAmountType,
        owedAtChoice,
        setOwedAtChoice,
        isDebitKnown,
        setIsDebitKnown,
        paymentMethod,
        setPaymentMethod,
        bnplTransaction,
        setBnplTransaction,
        knownPayment,
        setKnownPayment,
        resetContext,
      }}
    >
      {children}
    </RepaymentContext>
  )
}
