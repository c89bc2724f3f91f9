import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import type { BnplTransaction } from '../flow/RepaymentContext'
import type { CorresponsalPinStatus } from './transactions'

/** A payment PIN as the phone keeps it. It stays through a logout, and so it names whose it is. */
export interface SavedPIN extends Partial<Omit<CorresponsalPinStatus, 'amount'>> {
  reference: string
  amount: number
  clientId?: string
  /** What it pays, if not the whole credit line. */
  purchase?: BnplTransaction
}

const { CORRESPONSAL_BANCARIO_DATA } = StorageKeys

export async function readPIN(): Promise<SavedPIN | null> {
  const text = await AppStorage.getItem(CORRESPONSAL_BANCARIO_DATA)
  return text ? JSON.parse(text) : null
}

export const storePIN = (pin: SavedPIN) => AppStorage.setItem(CORRESPONSAL_BANCARIO_DATA, JSON.stringify(pin))

/** There is one place for all: another PIN may lie there by now. */
export async function forgetPIN(reference: string) {
  if ((await readPIN())?.reference === reference) await AppStorage.removeItem(CORRESPONSAL_BANCARIO_DATA)
}
