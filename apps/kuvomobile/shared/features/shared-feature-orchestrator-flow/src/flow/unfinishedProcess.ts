import { AppStorage, StorageKeys } from '@kuvo/data-access-storage'
import { isTrial } from './isTrial'

/** The process that was last begun and has neither succeeded nor been closed. A logout forgets it. */
export const unfinishedProcess = {
  async read() {
    const id = (await AppStorage.getItem(StorageKeys.CHECKOUT_ID)) ?? ''
    return isTrial(id) ? '' : id
  },
  /** A trial leaves nothing behind that could go on. */
  keep: async (id: string) => {
    if (id && !isTrial(id)) await AppStorage.setItem(StorageKeys.CHECKOUT_ID, id)
  },
  /** Unless another one has begun meanwhile. */
  forget: async (id: string) => {
    if ((await AppStorage.getItem(StorageKeys.CHECKOUT_ID)) === id) await AppStorage.removeItem(StorageKeys.CHECKOUT_ID)
  },
}
