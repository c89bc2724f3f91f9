/*
 * Joins the store's version and link with what the device tells; if the store look-up fails, the
 * installed version isn't given either.
 */
import { nativeApplicationVersion } from 'expo-application'
import { deviceModel } from './deviceModel'
import { getStoreVersion } from './storeVersion'

export async function readAppVersion() {
  const { version, url } = await getStoreVersion()
  return {
    isLoading: false,
    appVersionUser: nativeApplicationVersion ?? '',
    lastStoreAppVersion: version,
    updateUrl: url,
    deviceModel: deviceModel(),
  }
}
