import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { AppStorage } from './AppStorage'
import { StorageKeys } from './StorageKeys'

export type LastLoginDateAdapter = {
  /** The date as shown to the user; empty when nobody has logged in yet. */
  getLastLoginDate: () => Promise<string>
}

export class LocalStorageLastLoginDateAdapter implements LastLoginDateAdapter {
  async getLastLoginDate() {
    const date = await AppStorage.getItem(StorageKeys.LAST_LOGIN_DATE)
    return date ? getFormattedDate(date, DateFormats.LAST_LOGIN_FORMAT) : ''
  }
}
