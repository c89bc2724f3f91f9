import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { PaymentMethods } from '../constants'

/** The last payment that somebody began and whose end the app hasn't seen. */
export interface OpenPayment {
  method: PaymentMethods
  reference: string
}

// Where storage fails, it holds at least for this run.
let current: OpenPayment | undefined

export async function readOpenPayment(): Promise<OpenPayment | undefined> {
  try {
    const stored = await AppStorage.getItem(StorageKeys.OPEN_PAYMENT)
    // Without a stored one, what this run knows may be somebody else's: a logout empties the storage.
    return stored ? JSON.parse(stored) : undefined
  } catch {
    return current
  }
}

export async function storeOpenPayment(payment: OpenPayment) {
  current = payment
  await AppStorage.setItem(StorageKeys.OPEN_PAYMENT, JSON.stringify(payment)).catch(() => {})
}

export async function forgetOpenPayment() {
  current = undefined
  await AppStorage.removeItem(StorageKeys.OPEN_PAYMENT).catch(() => {})
}
