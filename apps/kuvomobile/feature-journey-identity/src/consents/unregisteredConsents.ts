import { AppStorage } from '@kuvo/data-access-storage'
import type { LegalConsentItem } from './types'

const KEY = 'UNREGISTERED_LEGAL_CONSENTS'

type ByUser = Record<string, LegalConsentItem[]>

async function read(): Promise<ByUser> {
  const text = await AppStorage.getItem(KEY)
  return text ? JSON.parse(text) : {}
}

/** Consents that a person gave and the server doesn't know yet. They outlive the session: they are registered later. */
export const getUnregisteredConsents = async (userId: string) => (await read())[userId] ?? []

export async function keepUnregisteredConsents(userId: string, items: LegalConsentItem[]) {
  const { [userId]: _before, ...others } = await read()
  const kept = items.length > 0 ? { ...others, [userId]: items } : others
  if (Object.keys(kept).length > 0) await AppStorage.setItem(KEY, JSON.stringify(kept))
  else await AppStorage.removeItem(KEY)
}
