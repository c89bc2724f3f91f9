import { AppStorage } from '@kuvo/data-access-storage'
import type { LegalConsentItem } from '../types'

const KEY = 'UNREGISTERED_LEGAL_CONSENTS'

type ByUser = Record<string, LegalConsentItem[]>

async function read(): Promise<ByUser> {
  const text = await AppStorage.getItem(KEY)
  return text ? JSON.parse(text) : {}
}

/** Consents that a person gave and the server doesn’t know yet. They outlive the session. */
export const getUnregisteredConsents = async (userId: string) => (await read())[userId] ?? []

export async function setUnregisteredConsents(userId: string, items: LegalConsentItem[]) {
  const { [userId]: _before, ...others } = await read()
  await AppStorage.setItem(KEY, JSON.stringify(items.length > 0 ? { ...others, [userId]: items } : others))
}

/** A consent that is given again replaces the earlier one. */
export async function addUnregisteredConsents(userId: string, given: LegalConsentItem[]) {
  if (given.length === 0) return
  const earlier = await getUnregisteredConsents(userId)
  const isOther = ({ type }: LegalConsentItem) => !given.some((item) => item.type === type)
  await setUnregisteredConsents(userId, [...earlier.filter(isOther), ...given])
}
