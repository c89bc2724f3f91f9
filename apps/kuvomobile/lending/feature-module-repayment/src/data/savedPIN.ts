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

/** The latest one, and in it those of whoever else uses this phone. */
type Stored = SavedPIN & { others?: SavedPIN[] }

async function readAll(): Promise<SavedPIN[]> {
  const text = await AppStorage.getItem(CORRESPONSAL_BANCARIO_DATA)
  if (!text) return []
  const { others = [], ...latest }: Stored = JSON.parse(text)
  return [latest, ...others]
}

async function writeAll([latest, ...others]: SavedPIN[]) {
  if (!latest) return AppStorage.removeItem(CORRESPONSAL_BANCARIO_DATA)
  const stored: Stored = others.length > 0 ? { ...latest, others } : latest
  await AppStorage.setItem(CORRESPONSAL_BANCARIO_DATA, JSON.stringify(stored))
}

/** This person's, if they have one. */
export const readPIN = async (clientId: string) => (await readAll()).find((pin) => pin.clientId === clientId)

/** Takes the place of the same person's last one. */
export async function storePIN(pin: SavedPIN) {
  const all = await readAll().catch(() => [])
  await writeAll([pin, ...all.filter(({ clientId }) => clientId !== pin.clientId)])
}

export async function forgetPIN(reference: string) {
  const all = await readAll()
  if (all.some((pin) => pin.reference === reference)) await writeAll(all.filter((pin) => pin.reference !== reference))
}
