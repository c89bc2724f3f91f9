/*
 * Keeps the choices of one repayment in the state of a provider. Steps write them through the
 * setters and read them with `useRepayment`, and they last as long as the provider stays mounted.
 * Nothing is checked here: whether the choices still make up a valid payment is for readers such
 * as `useHasChosenAmount` to decide.
 */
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
  paymentMethod?: PaymentMethods
  setPaymentMethod: (method?: PaymentMethods) => void
  bnplTransaction?: BnplTransaction
  setBnplTransaction: (transaction?: BnplTransaction) => void
  /** Forgets every choice but the amount. */
  resetContext: () => void
}

const doNothing = () => {}

/**
 * Without a provider above, these defaults apply: the amount is 0 and a setter loses its value
 * without an error.
 */
export const RepaymentContext = createContext<RepaymentContextValue>({
  amount: 0,
  setAmount: doNothing,
  setAmountType: doNothing,
  setPaymentMethod: doNothing,
  setBnplTransaction: doNothing,
  resetContext: doNothing,
})

export const useRepayment = () => use(RepaymentContext)

/** What somebody has chosen on the way to a payment, for all its screens. */
export function RepaymentProvider({ children }: { children: ReactNode }) {
  useTrackRerenders({ componentName: 'RepaymentProvider', componentType: 'Component', screenName: 'Repayment' })
  const [amount, setAmount] = useState(0)
  const [amountType, setAmountType] = useState<PaymentType>()
  const [paymentMethod, setPaymentMethod] = useState<PaymentMethods>()
  const [bnplTransaction, setBnplTransaction] = useState<BnplTransaction>()

  // An amount left behind doesn't count as chosen: with 90,000 still set, but neither a type nor a
  // purchase, `useHasChosenAmount` finds nothing to pay.
  function resetContext() {
    setAmountType(undefined)
    setPaymentMethod(undefined)
    setBnplTransaction(undefined)
  }

  return (
    <RepaymentContext
      value={{
        amount,
        setAmount,
        amountType,
        setAmountType,
        paymentMethod,
        setPaymentMethod,
        bnplTransaction,
        setBnplTransaction,
        resetContext,
      }}
    >
      {children}
    </RepaymentContext>
  )
}
