import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'

const RECENT_MS = 5 * 60_000

/** Whether somebody paid in the last five minutes: the debt may not show it yet. */
export async function checkDateExpiration() {
  const date = await AppStorage.getItem(StorageKeys.LAST_PAYMENT_DATE).catch(() => null)
  return Boolean(date) && Date.now() - Number(date) < RECENT_MS
}

export const noteLastPayment = () =>
  AppStorage.setItem(StorageKeys.LAST_PAYMENT_DATE, String(Date.now())).catch(() => {})
